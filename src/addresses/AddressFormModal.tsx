import { useQueryClient } from '@tanstack/react-query';

import { useSingleRequest } from '@/core/api/useSingleRequest';
import { showAlert } from '@/core/chrome/showAlert';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';

import { saveAddress, type AddressPayload } from './addressApi';
import { AddressForm } from './AddressForm';
import { addressesQuery } from './useAddresses';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The address to edit; none for a new one. */
  address?: SavedAddress | null;
  /** Gets the server's answer to the save. */
  onSuccess?: (reply: unknown) => void;
}

/** The form for a new address, or for changing a saved one. Each opening begins anew. */
export function AddressFormModal({ visible, address, onClose, onSuccess }: Props) {
  const text = useText();
  const title = text(address ? 'addresses.editAddress' : 'addresses.addNewAddress');
  const save = useSave(address, onSuccess);

  function close() {
    // The save ends as it ends, but must not close the form when that is open again.
    save.reset();
    onClose();
  }
  return (
    <FullSheet open={visible} onClose={close} label={title}>
      <AddressForm
        key={address?.id}
        title={title}
        address={address ?? undefined}
        onClose={close}
        onSave={(payload) => save.mutate(payload, { onSuccess: onClose })}
        saving={save.isPending}
      />
    </FullSheet>
  );
}

/** Whoever closes the form meanwhile still hears of a failure. */
function useSave(address: Props['address'], onSuccess: Props['onSuccess']) {
  const text = useText();
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  return useSingleRequest(async (payload: AddressPayload) => {
    try {
      const reply = await saveAddress(payload, address?.id);
      void client.invalidateQueries({ queryKey });
      onSuccess?.(reply);
    } catch (error) {
      showAlert(text, address ? 'addresses.updateError' : 'addresses.addError');
      throw error;
    }
  });
}
