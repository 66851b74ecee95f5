import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AddressSelectorSheet } from '@/addresses/AddressSelectorSheet';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useLocale } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/ForwardArrow';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';

import { Section } from '../checkout/Section';
import { AddressSummary } from '../sheet/AddressSummary';

interface Props {
  address: SavedAddress | null;
  onSelect: (address: SavedAddress) => void;
}

/** One address for all businesses. */
export function DeliveryChoice({ address, onSelect }: Props) {
  const copy = getMultiBusinessCopy(useLocale().locale);
  const navigation = useNavigation();
  const isGuest = !useUserKey();
  const [isChoosing, setChoosing] = useState(false);
  return (
    <Section icon="solar:map-point-bold" title={copy.address}>
      <Touchable
        onPress={() => (isGuest ? navigation.navigate('Auth') : setChoosing(true))}
        style={[styles.choice, !address && styles.open]}
      >
        {address ? (
          <AddressSummary address={address} />
        ) : (
          <Text weight="semiBold" color={ZEZ_COLORS.purple} style={{ flex: 1 }}>
            {copy.chooseAddress}
          </Text>
        )}
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Touchable>
      <AddressSelectorSheet
        visible={isChoosing}
        selectedId={address?.id}
        onClose={() => setChoosing(false)}
        onSelect={onSelect}
        onAddAddress={() => {
          setChoosing(false);
          navigation.navigate('CheckoutAddress');
        }}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.background,
  },
  open: { backgroundColor: ZEZ_COLORS.softPurple },
});
