/*
 * Builds the text part of one saved address as a fragment, so whatever surrounds it decides the
 * spacing and the touch handling. Label, phone and address text come straight from the record,
 * while the names of province and city are looked up through a hook. The rows for phone and place
 * drop out when there is nothing to show, but the address text is rendered even if the record has
 * none.
 */
import { StyleSheet } from 'react-native';

import { partsOfPlace } from '@/core/records/cityName';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { translateLabels } from './detailedAddress';
import { usePlaceNames } from './usePlaces';

const ICON = 18;
/**
 * Used between icon and words and again in the address style, where 18 + 8 sets the text in by 26.
 */
const GAP = 8;

interface Props {
  address: SavedAddress;
  /** How many lines the address itself may take. */
  lines?: number;
}

/** An address as every list shows it: its label, the phone, the city and the address itself. */
export function AddressTexts({ address, lines }: Props) {
  const text = useText();
  const { mobile } = address;
  const { province, city } = usePlaceNames(address);
  // No parts give an empty string, which hides the row below, icon included; a single part comes
  // out without the dash.
  const place = partsOfPlace(province, city).join(' - ');
  return (
    <>
      <Row gap={GAP}>
        <Icon icon="solar:map-point-bold" width={ICON} color={ZEZ_COLORS.purple} />
        <Text anyLanguage weight="bold" numberOfLines={2} style={{ flex: 1 }}>
          {address.label}
        </Text>
        {address.is_default ? <DefaultBadge /> : null}
      </Row>
      {mobile ? <Detail latin icon="solar:phone-linear" text={mobile} /> : null}
      {place ? <Detail anyLanguage icon="solar:map-linear" text={place} /> : null}
      <Text anyLanguage size={14} numberOfLines={lines} style={styles.address}>
        {translateLabels(address.address ?? '', text)}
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

/**
 * The rest props go on to Text unseen, so a prop added to DetailProps lands there too unless it is
 * taken out here.
 */
function Detail({ icon, text, ...script }: DetailProps) {
  return (
    <Row gap={GAP}>
      <Icon icon={icon} width={ICON} color={ZEZ_COLORS.muted} />
      <Text size={13} color={ZEZ_COLORS.muted} {...script}>
        {text}
      </Text>
    </Row>
  );
}

/** Marks the address that is taken when the customer names no other. */
function DefaultBadge() {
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
  // All words begin at one edge, behind the icons.
  address: { marginStart: ICON + GAP },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
