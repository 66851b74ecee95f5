import { View } from 'react-native';

import { buildAddressFromParts, translateLabels } from '@/addresses/detailedAddress';
import { usePlaceNames } from '@/addresses/usePlaces';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

/** A delivery address in few words: its name, and where that is. */
export function AddressSummary({ address }: { address: SavedAddress }) {
  const text = useText();
  const unnamed = text('menuPage.deliveryAddress');
  const { city, province } = usePlaceNames(address);
  const place = buildAddressFromParts([city, province]);
  const line =
    address.address || address.detailed_address || address.detected_address || place || unnamed;
  return (
    <View style={{ flex: 1 }}>
      <Text anyLanguage weight="semiBold" numberOfLines={1}>
        {address.label || unnamed}
      </Text>
      <Text anyLanguage size={13} color={ZEZ_COLORS.muted} numberOfLines={2}>
        {onTwoLines(translateLabels(line, text))}
      </Text>
    </View>
  );
}

/** The place on the first line, and all that the customer added to it on the second. */
function onTwoLines(address: string) {
  const [place, ...details] = address.split('\n');
  return details.length ? `${place}\n${details.join(' · ')}` : place;
}
