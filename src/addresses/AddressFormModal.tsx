import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';

import { AddressForm } from './AddressForm';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The address to edit; none for a new one. */
  address?: SavedAddress | null;
  /** Gets the server's answer to the save. */
  onSuccess?: (reply: unknown) => void;
}

/** The form for a new address, or for changing a saved one. Each opening begins anew. */
export function AddressFormModal({ visible, address, ...form }: Props) {
  const text = useText();
  const title = text(address ? 'addresses.editAddress' : 'addresses.addNewAddress');
  return (
    <FullSheet open={visible} onClose={form.onClose} label={title}>
      <AddressForm key={address?.id} title={title} address={address ?? undefined} {...form} />
    </FullSheet>
  );
}
