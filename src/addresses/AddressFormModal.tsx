import { useQueryClient } from '@tanstack/react-query';

import { useServerChange } from '@/core/api/useServerChange';
import { showFailure } from '@/core/chrome/showAlert';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
import { useKeptState } from '@/kit/keptState';

import { saveAddress } from './addressApi';
import { AddressForm } from './AddressForm';
import { addressesQuery } from './useAddresses';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The address to edit; none for a new one. */
  address?: SavedAddress | null;
  /** Gets the address as it was saved, if the form is still open then. */
  onSuccess?: (address: SavedAddress) => void;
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

type Write = Parameters<typeof saveAddress>[1];

let openings = 0;
const nameOpening = () => ++openings;
/** A form that was closed during its save may be drawn no more, and can't tell. */
const closed = new Set<number>();

/**
 * Whoever closes the form during a save goes on to something else, such as another address for an
 * order. They only hear of it when it fails.
 */
function useSave({ address, onClose, onSuccess }: Omit<Props, 'visible'>) {
  const text = useText();
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  const [opening, setOpening] = useKeptState('opening', nameOpening);

  function close() {
    closed.add(opening);
    setOpening(nameOpening);
    onClose();
  }
  const { run, busy } = useServerChange({
    of: ['address', address?.id ?? `new ${opening}`],
    send: (by, { write }: { write: Write; savedIn: number }) => saveAddress(by, write, address?.id),
    onDone(saved, { savedIn }) {
      if (closed.has(savedIn)) return;
      onSuccess?.(saved);
      close();
    },
    onFailed: (error) =>
      showFailure(text, error, address ? 'addresses.updateError' : 'addresses.addError'),
    // It can have arrived all the same.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  });
  const save = (write: Write) => run({ write, savedIn: opening });
  return { close, save, saving: busy };
}
