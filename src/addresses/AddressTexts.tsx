import { StyleSheet } from 'react-native';

import { partsOfPlace } from '@/core/records/cityName';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { translateLabels } from './detailedAddress';

interface Props {
  address: SavedAddress;
  /** How many lines the address itself may take. */
  lines?: number;
}

/** The phone, the city and the address, as every list of addresses shows them below the label. */
export function AddressTexts({ address, lines }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { mobile, province, city } = address;
  const place = partsOfPlace(province, city).join(' - ');
  const full = address.address ?? '';
  return (
    <>
      {mobile ? <Detail latin icon="solar:phone-linear" text={mobile} /> : null}
      {place ? <Detail anyLanguage icon="solar:map-linear" text={place} /> : null}
      <Text anyLanguage size={14} numberOfLines={lines}>
        {locale === 'en' ? full : translateLabels(full, text)}
      </Text>
    </>
  );
}

interface DetailProps {
  icon: string;
  text: string;
  latin?: boolean;
  anyLanguage?: boolean;
}

function Detail({ icon, text, ...script }: DetailProps) {
  return (
    <Row>
      <Icon icon={icon} width={18} color={ZEZ_COLORS.muted} />
      <Text size={13} color={ZEZ_COLORS.muted} {...script}>
        {text}
      </Text>
    </Row>
  );
}

/** Marks the address that is taken when the customer names no other. */
export function DefaultBadge() {
  const text = useText();
  return (
    <Row gap={4} style={styles.badge}>
      <Icon icon="solar:check-circle-bold" width={14} color={ZEZ_COLORS.purple} />
      <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
        {text('addresses.default')}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
