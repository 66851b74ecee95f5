import {
  useIsMutating,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { showAlert } from '@/core/chrome/showAlert';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey, watchUser } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
import { useKeptState } from '@/kit/keptState';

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
  const { save, saving, close } = useSave({ address, onClose, onSuccess });
  return (
    <FullSheet open={visible} onClose={close} label={title}>
      <AddressForm
        key={address?.id}
        title={title}
        address={address ?? undefined}
        onClose={close}
        onSave={save}
        saving={saving}
      />
    </FullSheet>
  );
}

let openings = 0;
const nameOpening = () => ['save address', ++openings];

/**
 * A save goes on while another screen covers the form, which knows it by its key on the way back.
 * Whoever closes the form meanwhile still hears of a failure, and a late success closes no later one.
 */
function useSave({ address, onClose, onSuccess }: Omit<Props, 'visible'>) {
  const text = useText();
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  const [mutationKey, setKey] = useKeptState('save address', nameOpening);
  const { mutate } = useMutation({
    mutationKey,
    onMutate: () => watchUser(),
    mutationFn: (payload: AddressPayload) => saveAddress(payload, address?.id),
    onSuccess(reply) {
      void client.invalidateQueries({ queryKey });
      onSuccess?.(reply);
    },
    onError(_error, _payload, hasChangedHands) {
      // It can have arrived all the same.
      void client.invalidateQueries({ queryKey });
      if (hasChangedHands?.()) return;
      showAlert(text, address ? 'addresses.updateError' : 'addresses.addError');
    },
  });

  function close() {
    setKey(nameOpening);
    onClose();
  }
  const closeWhenSaved = useEffectEvent(close);
  const isSaved = useMutationState({ filters: { mutationKey, status: 'success' } }).length > 0;
  useEffect(() => {
    if (isSaved) closeWhenSaved();
  }, [isSaved]);

  return {
    close,
    // Both know of a save at once, also before the form is drawn as busy or done.
    save(payload: AddressPayload) {
      const isSent = client
        .getMutationCache()
        .findAll({ mutationKey })
        .some(({ state }) => state.status !== 'error');
      if (!isSent) mutate(payload);
    },
    saving: useIsMutating({ mutationKey }) > 0,
  };
}
