/*
 * Shows the saved addresses and lets the customer add, edit, delete and choose the default. The
 * list comes from one query, and changes go through one actions object that also tells each card
 * whether it is becoming the default or leaving. A single form modal serves both adding and
 * editing, depending on the address held in state. With no addresses to show, the list's empty
 * slot picks the first that applies: sign-in notice, skeletons, failure with a retry, or an
 * invitation to add one.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useAuth } from '@/core/session/AuthProvider';
import { SignInNotice } from '@/core/session/SignInNotice';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { IconButton } from '@/kit/IconButton';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';

import { AddressCard, AddressCardSkeleton } from './AddressCard';
import { AddressFormModal } from './AddressFormModal';
import { useAddressActions } from './useAddressActions';
import { useAddresses } from './useAddresses';

export default function AddressesScreen() {
  const text = useText();
  const navigation = useNavigation();
  // Reported by the bottom bar and added to the list's padding, so the last card can be scrolled
  // clear of the bar.
  const [barHeight, setBarHeight] = useState(0);
  const [formOpen, setFormOpen] = useState(false);
  const [edited, setEdited] = useState<SavedAddress>();
  // Data that has not come yet reads as an empty list, which is why the empty slot has to tell
  // guests, loading and failure apart. If addresses are there despite an error, they stay and the
  // failure is noted above them.
  const { data: addresses = [], isLoading, isError, refetch } = useAddresses();
  const { isGuest } = useAuth();
  const actions = useAddressActions();

  // Without an address the form opens for a new one. Presses therefore need the wrapper () =>
  // openForm(), as the handler itself would take the press event for an address.
  function openForm(address?: SavedAddress) {
    setEdited(address);
    setFormOpen(true);
  }

  return (
    <Screen>
      <ScreenHead title={text('addresses.title')}>
        <IconButton
          icon="solar:add-circle-bold"
          label={text('addresses.addAddress')}
          size={28}
          onPress={() => openForm()}
        />
      </ScreenHead>
      <FlatList
        data={addresses}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <AddressCard
            address={item}
            onEdit={openForm}
            onDelete={actions.confirmDelete}
            onSetDefault={actions.setDefault}
            isBecomingDefault={actions.isBecomingDefault(item)}
            isLeaving={actions.isLeaving(item)}
          />
        )}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListHeaderComponent={
          isError && addresses.length ? (
            <FailureNote text={text('addresses.fetchError')} onRetry={refetch} />
          ) : null
        }
        ListEmptyComponent={
          isGuest ? (
            <SignInNotice />
          ) : isLoading ? (
            <>
              <AddressCardSkeleton />
              <AddressCardSkeleton />
            </>
          ) : isError ? (
            <LoadFailure title={text('addresses.fetchError')} onRetry={refetch} />
          ) : (
            <Notice
              icon="solar:map-point-linear"
              title={text('addresses.noAddresses')}
              button={{ text: text('addresses.addAddress'), onPress: () => openForm() }}
            />
          )
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
      <AddressFormModal visible={formOpen} address={edited} onClose={() => setFormOpen(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 8 },
});
