/*
 * Lets an owner change the address of a business in one tab with a save button. The place form
 * holds what is typed; its submit hands over to run, which loads the business again, puts the form
 * over the loaded place and sends the result. The outcome goes back into the form, through settle
 * when it was saved and through refuse when it was turned down.
 */
import { useText } from '@/i18n/LocaleProvider';

import { updateBusinessAddress } from '../../panel/businessPanelApi';
import { AddressFields } from '../address/AddressFields';
import { placeBody, type PlaceValues } from '../address/placeForm';
import { usePlaceForm } from '../address/usePlaceForm';
import { loadBusiness } from '../registrationApi';
import { SavePage } from './SavePage';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';

/** Where a business is. */
export function AddAddress({ business, outdated, top, reload }: TabProps) {
  const text = useText();
  const form = usePlaceForm(business);
  const { run, busy } = useBusinessChange({
    of: [business.id, 'address'],
    async send(by, _typed: PlaceValues) {
      // The base is the place that the server has at this moment, as the one in business may be
      // older. That is also why the typed values handed to send stay unused: the form itself is
      // put over the fresh place.
      const place = form.putOver((await loadBusiness(business.id)).place);
      await updateBusinessAddress(by, { ...placeBody(place), business_id: business.id });
    },
    reload,
    done: 'registerBusinessForm.address.toastSaved',
    failed: 'registerBusinessForm.address.toastUpdateError',
    // Once another tab has taken this one's place there is no shown form left to settle.
    onDone: (typed, isShown) => isShown && form.settle(typed),
    onRefused: form.refuse,
  });

  // Names the changed fields for the save page. The position has its text outside the address
  // form's own labels, so it is told apart here.
  const nameOf = (field: keyof PlaceValues) =>
    text(
      field === 'position'
        ? 'addresses.selectedLocation'
        : `registerBusinessForm.address.fields.${field}.label`,
    );

  return (
    <SavePage
      top={top}
      scroller={form.scroller}
      onSave={() => form.submit(run)}
      busy={busy}
      changed={form.changed.map(nameOf)}
      drop={form.drop}
      outdated={outdated}
    >
      <AddressFields form={form} zoom={10} />
    </SavePage>
  );
}
