import { useQueryClient } from '@tanstack/react-query';

import { useServerChange } from '@/core/api/useServerChange';
import { showAlert } from '@/core/chrome/showAlert';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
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
const nameOpening = () => ++openings;

/** Whoever closes the form during a save still hears of it, and it closes no later form. */
function useSave({ address, onClose, onSuccess }: Omit<Props, 'visible'>) {
  const text = useText();
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  const [opening, setOpening] = useKeptState('opening', nameOpening);

  function close() {
    setOpening(nameOpening);
    onClose();
  }
  const { run, busy } = useServerChange({
    of: ['address', address?.id ?? `new ${opening}`],
    send: (by, { payload }: { payload: AddressPayload; savedIn: number }) =>
      saveAddress(by, payload, address?.id),
    onDone(reply, { savedIn }) {
      onSuccess?.(reply);
      if (savedIn === opening) close();
    },
    onFailed: () => showAlert(text, address ? 'addresses.updateError' : 'addresses.addError'),
    // It can have arrived all the same.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  });
  const save = (payload: AddressPayload) => run({ payload, savedIn: opening });
  return { close, save, saving: busy };
}
