/*
 * Turns the state of a location search into one coloured line with a sign and a message. An idle
 * search draws nothing. Any other status picks its look from a table, and the finished line is
 * then put either into something that can be pressed or into a plain status region.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openAppSettings } from '@/platform/links';

import type { LocationStatusName } from './useAddressPoint';

const LOOKS = {
  detecting: { text: 'addresses.detectingLocation', icon: '' },
  selected: { text: 'addresses.locationSelected', icon: 'solar:check-circle-bold' },
  rough: { text: 'addresses.roughLocation', icon: 'solar:danger-triangle-linear' },
  denied: { text: 'addresses.enableLocation', icon: 'solar:gps-linear' },
  simulator: { text: 'addresses.simulatorLocationDetected', icon: 'solar:danger-triangle-linear' },
} as const;

interface Props {
  status: LocationStatusName;
  /** Asks the device once more. */
  onRetry: () => void;
}

/** How the search for the customer's place stands. */
export function LocationStatus({ status, onRetry }: Props) {
  const text = useText();
  // 'idle' has no entry in LOOKS, so it has to leave before the lookup below; this also narrows
  // the type for it.
  if (status === 'idle') return null;
  const { icon, text: message } = LOOKS[status];
  const color = status === 'selected' ? ZEZ_COLORS.purple : config.colors.warning;
  const content = (
    <Row>
      {icon ? <Icon icon={icon} width={18} color={color} /> : <Spinner />}
      <Text size={13} color={color} style={{ flex: 1 }}>
        {text(message)}
      </Text>
    </Row>
  );
  // Just a denied location can be pressed: a tap asks again, and a long press opens the app's
  // settings, where a permission can be changed.
  return status === 'denied' ? (
    <Touchable onPress={onRetry} onLongPress={openAppSettings} hitSlop={8}>
      {content}
    </Touchable>
  ) : (
    <View role="status">{content}</View>
  );
}
