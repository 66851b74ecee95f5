/*
 * Shows the chosen address, or a prompt to choose one, and opens the sheet of saved addresses. It
 * keeps no state: the address and whether the sheet is open belong to the parent, so another part
 * of the checkout can open the same sheet. A guest is sent to sign in instead.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { AddressSelectorSheet } from '@/addresses/AddressSelectorSheet';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { AddressSummary } from '../sheet/AddressSummary';

interface Props {
  /**
   * Null until one is chosen; the row then shows the prompt on a tinted background.
   */
  address: SavedAddress | null;
  onSelect: (address: SavedAddress) => void;
  isChoosing: boolean;
  onChoosing: (isChoosing: boolean) => void;
  /**
   * Disables the row, so neither the sheet nor the sign-in can be opened from it while an order is
   * being sent.
   */
  locked: boolean;
}

/** One address for all businesses. */
export function DeliveryChoice({ address, onSelect, isChoosing, onChoosing, locked }: Props) {
  const text = useText();
  const navigation = useNavigation();
  // Without a user key the press goes to `Auth`, which is given the checkout as the route to
  // return to.
  const isGuest = !useUserKey();
  return (
    <Section icon="solar:map-point-bold" title={text('multiBusiness.address')}>
      <Touchable
        disabled={locked}
        onPress={() =>
          isGuest
            ? navigation.navigate('Auth', { returnToRoute: 'MultiBusinessCheckout' })
            : onChoosing(true)
        }
        style={[styles.choice, !address && styles.open]}
      >
        {address ? (
          <AddressSummary address={address} />
        ) : (
          <Text weight="semiBold" color={ZEZ_COLORS.purple} style={{ flex: 1 }}>
            {text('multiBusiness.chooseAddress')}
          </Text>
        )}
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Touchable>
      <AddressSelectorSheet
        visible={isChoosing}
        selectedId={address?.id}
        onClose={() => onChoosing(false)}
        onSelect={onSelect}
        onAddAddress={() => {
          // The open state lives in the parent, which stays mounted under the new screen. Without
          // this the sheet would still count as open on the way back.
          onChoosing(false);
          navigation.navigate('CheckoutAddress');
        }}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  choice: {
    ...config.row,
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.background,
  },
  open: { backgroundColor: ZEZ_COLORS.softPurple },
});
