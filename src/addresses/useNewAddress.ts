import { useQueryClient } from '@tanstack/react-query';

import { useServerChange } from '@/core/api/useServerChange';
import { showAlert } from '@/core/chrome/showAlert';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';

import { readSavedAddress, saveAddress, type AddressPayload } from './addressApi';
import { addressesQuery } from './useAddresses';

interface Answers {
  onSaved: (address: SavedAddress) => void;
  /** The address was saved, but nobody can tell which one it is. */
  onUnclear: () => void;
}

/** Saves a new address and finds it among the others. */
export function useNewAddress({ onSaved, onUnclear }: Answers) {
  const text = useText();
  const client = useQueryClient();
  const addresses = addressesQuery(useUserKey());

  const { run, busy } = useServerChange({
    of: ['address for an order'],
    async send(by, payload: AddressPayload) {
      const before = client.getQueryData(addresses.queryKey);
      const reply = await saveAddress(by, payload);
      // An answer that was on its way before doesn't know the new one.
      await client.cancelQueries({ queryKey: addresses.queryKey });
      const after = await client.fetchQuery({ ...addresses, staleTime: 0 }).catch(() => undefined);
      return findNewAddress(reply, before, after);
    },
    onFailed: () => showAlert(text, 'addresses.addError'),
  });
  return {
    // Whoever has left the form meanwhile gets nothing handed over.
    save: (payload: AddressPayload) =>
      run(payload, (address) => (address ? onSaved(address) : onUnclear())),
    saving: busy,
  };
}

/** The address that a save has added. The lists from before and after it may be unknown. */
export function findNewAddress(reply: unknown, before?: SavedAddress[], after?: SavedAddress[]) {
  const saved = readSavedAddress(reply);
  const has = (list: SavedAddress[], address: SavedAddress) =>
    list.some(({ id }) => String(id) === String(address.id));
  const listed = after?.filter((address) =>
    saved ? has([saved], address) : !has(before ?? [], address),
  );
  return listed?.length === 1 ? listed[0] : saved;
}
