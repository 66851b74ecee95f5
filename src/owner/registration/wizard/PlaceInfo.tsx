import { buildForm } from '../buildForm';
import { FormPage } from '../FormPage';
import { informationParts, type InformationValues } from '../information/informationForm';
import { InformationFields } from '../information/InformationFields';
import { useInformationForm } from '../information/useInformationForm';
import type { StepProps } from './step';
import { StepFoot } from './StepFoot';
import { useStepSave } from './useStepSave';

/** Step 1: what the business is called, and how to reach it. */
export function PlaceInfo(step: StepProps) {
  const { registration, top } = step;
  const form = useInformationForm(registration);
  const { save, foot } = useStepSave(step, {
    step: 1,
    write: (values: InformationValues) => buildForm([['step', '1'], ...informationParts(values)]),
    failed: 'registerBusinessForm.placeInfo.toastError',
    onSaved: form.settle,
    onRefused: form.refuse,
  });

  return (
    <FormPage
      top={top}
      locked={foot.busy}
      scroller={form.scroller}
      foot={<StepFoot {...foot} onNext={() => form.submit(save)} />}
    >
      <InformationFields form={form} banner={registration?.banner} />
    </FormPage>
  );
}
