/*
 * Collects where the business is and saves it together with the address that the map gives for
 * that position. The form holds the owner's values, the map lookup is fed from the position in
 * them, and the save sends both in one body before it leads on. The detected address is shown in a
 * disabled field, so the owner can read but not type it.
 */
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';

import { AddressFields } from '../address/AddressFields';
import { useMapAddress } from '../address/mapAddress';
import { mapAddressBody, NO_PLACE, placeBody, type PlaceValues } from '../address/placeForm';
import { usePlaceForm } from '../address/usePlaceForm';
import type { StepProps } from './step';
import { StepPage } from './StepPage';
import { useStepSave } from './useStepSave';

/** Step 5: where the business is, and what the map calls the place. */
export function AddAddress(step: StepProps) {
  const text = useText();
  const { registration, top, prevStep } = step;
  const form = usePlaceForm(registration);
  const { mapAddress, awaitMapAddress } = useMapAddress(
    form.values.position,
    registration?.place ?? NO_PLACE,
  );
  const { save, sending } = useStepSave(step, {
    step: 5,
    // The body isn't built until awaitMapAddress settles; if it rejects, saveStep isn't called. Of
    // equal keys the later one wins, so step stays 5 whatever the two spread bodies hold.
    write: async (values: PlaceValues) => ({
      ...placeBody(values),
      ...mapAddressBody(await awaitMapAddress()),
      step: 5,
    }),
    failed: 'registerBusinessForm.address.toastSaveError',
    onSaved: form.settle,
    onRefused: form.refuse,
  });

  return (
    <StepPage
      top={top}
      scroller={form.scroller}
      {...sending}
      onBack={prevStep}
      onNext={() => form.submit(save)}
    >
      <AddressFields form={form} zoom={15} draggable>
        <Field
          label={text('registerBusinessForm.address.fields.detectedAddress.label')}
          placeholder={text('registerBusinessForm.address.fields.detectedAddress.placeholder')}
          hint={text('registerBusinessForm.address.fields.detectedAddress.description')}
          value={mapAddress.detected}
          disabled
          multiline
        />
      </AddressFields>
    </StepPage>
  );
}
