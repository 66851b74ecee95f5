import { useQueryClient } from '@tanstack/react-query';

import { useServerChange } from '@/core/api/useServerChange';
import { showAlert } from '@/core/chrome/showAlert';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import { deleteAddress, setDefaultAddress } from './addressApi';
import { addressesQuery } from './useAddresses';

/**
 * What can be done with a saved address. The list is loaded anew after each try: one that seems to have
 * failed can have arrived.
 */
export function useAddressActions() {
  const text = useText();
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  const onSettled = () => client.invalidateQueries({ queryKey });

  const { run: setDefault } = useServerChange({
    of: ['default address'],
    send: setDefaultAddress,
    onSettled,
    onFailed: () => showAlert(text, 'addresses.setDefaultError'),
  });
  const { run: remove } = useServerChange({
    of: ['deleted address'],
    part: String,
    send: deleteAddress,
    onSettled,
    onFailed: () => showAlert(text, 'addresses.deleteError'),
  });

  const confirmDelete = (id: Id) =>
    showDialog({
      title: text('addresses.deleteConfirmTitle'),
      text: text('addresses.deleteConfirmMessage'),
      buttons: [
        { text: text('addresses.cancel'), style: 'cancel' },
        { text: text('addresses.delete'), style: 'destructive', onPress: () => remove(id) },
      ],
    });

  return { setDefault, confirmDelete };
}
