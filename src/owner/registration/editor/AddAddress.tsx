import { updateBusinessAddress } from '../../panel/businessPanelApi';
import { AddressFields } from '../address/AddressFields';
import { placeBody } from '../address/placeForm';
import { usePlaceForm } from '../address/usePlaceForm';
import { FormPage } from '../FormPage';
import { useUpload } from '../useUpload';
import { SaveFoot } from './SaveFoot';
import type { TabProps } from './tab';
import { useChange } from './useChange';

/** Where a business is. */
export function AddAddress({ business, top, reload }: TabProps) {
  const form = usePlaceForm(business);
  const change = useChange(reload);
  const { run, busy } = useUpload();

  const saveAddressHandler = () =>
    form.submit((values) =>
      run(async () => {
        const body = { ...placeBody(values), business_id: business.id };
        const saved = await change(() => updateBusinessAddress(body), {
          done: 'registerBusinessForm.address.toastSaved',
          failed: 'registerBusinessForm.address.toastUpdateError',
          onRefused: form.refuse,
        });
        if (saved?.shown) form.settle(values);
      }),
    );

  return (
    <FormPage
      top={top}
      scroller={form.scroller}
      foot={<SaveFoot onSave={saveAddressHandler} busy={busy} />}
    >
      <AddressFields form={form} zoom={10} />
    </FormPage>
  );
}
