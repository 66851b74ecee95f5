/*
 * Switches between the list of saved addresses and the form for a new one, and ends by storing one
 * address as the selection and going back. A tap on a card and a finished save both do no more
 * than set `chosen`; one effect then hands it over as soon as the screen has focus. The form opens
 * on request, or by itself for an empty list, and in that second case it can also give way to the
 * list again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsChanging } from '@/core/api/useServerChange';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useAuth } from '@/core/session/AuthProvider';
import { SignInNotice } from '@/core/session/SignInNotice';
import { useText } from '@/i18n/LocaleProvider';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Button } from '@/kit/Button';
import { LoadFailure } from '@/kit/LoadFailure';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { AddressCardSkeleton } from './AddressCard';
import { AddressTexts } from './AddressTexts';
import { ADDRESS_FOR_ORDER, CheckoutAddressForm } from './CheckoutAddressForm';
import { handOverAddress } from './selectedAddress';
import { useAddresses } from './useAddresses';

/** Lets a customer choose an address for an order, or add one, and returns to the checkout with it. */
export default function CheckoutAddressScreen() {
  const text = useText();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { data: addresses, isError, isFetchedAfterMount, refetch } = useAddresses();
  const { isGuest } = useAuth();
  // Finds saves by their name, so one started during an earlier visit to this screen counts too.
  const isSaving = useIsChanging(...ADDRESS_FOR_ORDER);
  // "asked" stays until the screen is left, while "first" marks a form that opened by itself and
  // may be withdrawn once there are addresses.
  const [adding, setAdding] = useState<'asked' | 'first'>();
  // A new one can arrive while a tapped message covers this screen: it waits until that has gone.
  const [chosen, choose] = useState<SavedAddress>();
  // Whoever has no address gets the form at once. It can have been left during its save, and opened again.
  const hasNone = isFetchedAfterMount && addresses?.length === 0;
  // Setting state while rendering makes React render again at once, before the outdated view
  // appears. It cannot loop: this line needs an empty list, the next one the opposite.
  if (!adding && hasNone) setAdding('first');
  // The refreshed list can arrive before the save is done. Closing the form then would unmount it
  // and lose its onSaved call, so it stays during the save and also once an address is chosen.
  if (adding === 'first' && !hasNone && !isSaving && !chosen) setAdding(undefined);

  const focused = useIsFocused();
  useEffect(() => {
    if (!chosen || !focused) return;
    // Going back waits for the handover, so the checkout does not come up before the new selection
    // has been dealt with.
    void handOverAddress(chosen).then(() => {
      // A second tap must not leave the checkout too.
      if (navigation.isFocused()) safeGoBack(navigation);
    });
  }, [chosen, focused, navigation]);

  return (
    <Screen>
      <AboveKeyboard>
        <ScreenHead />
        {adding ? (
          <CheckoutAddressForm onSaved={choose} />
        ) : (
          <FlatList
            data={addresses}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <Touchable onPress={() => choose(item)} style={styles.card}>
                <AddressTexts address={item} />
              </Touchable>
            )}
            ListHeaderComponent={
              <Button
                kind="soft"
                icon="solar:add-circle-linear"
                text={text('checkoutAddress.addNewAddress')}
                onPress={() => setAdding('asked')}
              />
            }
            ListEmptyComponent={
              isGuest ? (
                <SignInNotice />
              ) : isError ? (
                <LoadFailure title={text('addresses.fetchError')} onRetry={() => void refetch()} />
              ) : (
                <>
                  <AddressCardSkeleton />
                  <AddressCardSkeleton />
                </>
              )
            }
            contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
          />
        )}
      </AboveKeyboard>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  card: {
    gap: 4,
    padding: 16,
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
});
