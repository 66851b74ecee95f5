/*
 * Gives a screen the two changes to a saved address, making it the default and deleting it, along
 * with checks for which addresses are under way. Both changes send the address's id, report a
 * failure in words and then mark the user's address list as outdated. Deleting starts only after
 * the customer has confirmed it.
 */
import { useQueryClient } from '@tanstack/react-query';

import { useServerChange } from '@/core/api/useServerChange';
import { askFirst } from '@/core/chrome/askFirst';
import { showFailure } from '@/core/chrome/showAlert';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';

import { deleteAddress, setDefaultAddress } from './addressApi';
import { addressesQuery } from './useAddresses';

/**
 * What can be done with a saved address. The list is loaded anew after each try: one that seems to have
 * failed can have arrived.
 */
export function useAddressActions() {
  const text = useText();
  const client = useQueryClient();
  // The key comes from the same query that the lists use; with another key they would keep showing
  // the old state.
  const { queryKey } = addressesQuery(useUserKey());
  const onSettled = () => client.invalidateQueries({ queryKey });

  const { run: setDefault, running: becomingDefault } = useServerChange({
    of: ['default address'],
    part: String,
    // The last one that was pressed stays it.
    queue: 'default address',
    send: setDefaultAddress,
    onSettled,
    onFailed: (error) => showFailure(text, error, 'addresses.setDefaultError'),
  });
  const { run: remove, running: leaving } = useServerChange({
    of: ['deleted address'],
    part: String,
    send: deleteAddress,
    onSettled,
    onFailed: (error) => showFailure(text, error, 'addresses.deleteError'),
  });

  const confirmDelete = (id: Id) =>
    askFirst(text, {
      title: text('addresses.deleteConfirmTitle'),
      question: text('addresses.deleteConfirmMessage'),
      action: text('addresses.delete'),
      isFinal: true,
      onYes: () => remove(id),
    });

  // Ids are compared as text, since 7 and '7' can mean the same address. The result is a check to
  // call with each address of a list.
  const isAmong = (ids: Id[]) => (address: SavedAddress) =>
    ids.some((id) => String(id) === String(address.id));

  return {
    setDefault,
    confirmDelete,
    isBecomingDefault: isAmong(becomingDefault),
    isLeaving: isAmong(leaving),
  };
}
