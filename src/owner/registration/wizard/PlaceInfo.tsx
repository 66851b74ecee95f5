/*
 * Collects the business's information and saves it as step 1. The form's submit is given save,
 * write turns the values into a form body, and a refusal goes back to the form by field.
 */
import { buildForm } from '../buildForm';
import { informationParts, type InformationValues } from '../information/informationForm';
import { InformationFields } from '../information/InformationFields';
import { useInformationForm } from '../information/useInformationForm';
import type { StepProps } from './step';
import { StepPage } from './StepPage';
import { useStepSave } from './useStepSave';

/** Step 1: what the business is called, and how to reach it. */
export function PlaceInfo(step: StepProps) {
  const { registration, top } = step;
  const form = useInformationForm(registration);
  const { save, sending } = useStepSave(step, {
    step: 1,
    // The step goes into the form body as the text '1'; the number above is what saveStep gets.
    write: (values: InformationValues) => buildForm([['step', '1'], ...informationParts(values)]),
    failed: 'registerBusinessForm.placeInfo.toastError',
    onSaved: form.settle,
    onRefused: form.refuse,
  });

  return (
    <StepPage top={top} scroller={form.scroller} {...sending} onNext={() => form.submit(save)}>
      <InformationFields form={form} banner={registration?.banner} />
    </StepPage>
  );
}
