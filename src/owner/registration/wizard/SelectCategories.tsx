import { CategoryBrowser } from '../categories/CategoryBrowser';
import { useChosenCategories } from '../categories/useChosenCategories';
import { FormPage } from '../FormPage';
import type { StepProps } from './step';
import { StepFoot } from './StepFoot';
import { useStepSave } from './useStepSave';

/** Step 2: under which categories customers find the business. None at all is allowed. */
export function SelectCategories(step: StepProps) {
  const { registration, top, prevStep } = step;
  const { values, change, settle } = useChosenCategories(registration);
  const { save, foot } = useStepSave(step, {
    step: 2,
    write: (chosen: typeof values) => ({ ...chosen, step: 2 }),
    failed: 'registerBusinessForm.selectCategories.toastSaveError',
    onSaved: settle,
  });

  return (
    <FormPage
      top={top}
      locked={foot.busy}
      foot={<StepFoot {...foot} onBack={prevStep} onNext={() => save(values)} />}
    >
      <CategoryBrowser
        chosen={values.categories}
        onChange={(categories) => change({ categories })}
      />
    </FormPage>
  );
}
