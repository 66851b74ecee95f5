/*
 * Lets the owner choose categories and saves them as step 2. The values go straight to save
 * without a check, so an empty choice is sent like any other.
 */
import { CategoryBrowser } from '../categories/CategoryBrowser';
import { useChosenCategories } from '../categories/useChosenCategories';
import type { StepProps } from './step';
import { StepPage } from './StepPage';
import { useStepSave } from './useStepSave';

/** Step 2: under which categories customers find the business. None at all is allowed. */
export function SelectCategories(step: StepProps) {
  const { registration, top, prevStep } = step;
  const { values, change, settle } = useChosenCategories(registration);
  const { save, sending } = useStepSave(step, {
    step: 2,
    // Standing after the spread, step stays 2 even if the values had such a key.
    write: (chosen: typeof values) => ({ ...chosen, step: 2 }),
    failed: 'registerBusinessForm.selectCategories.toastSaveError',
    onSaved: settle,
  });

  return (
    <StepPage top={top} {...sending} onBack={prevStep} onNext={() => save(values)}>
      <CategoryBrowser
        chosen={values.categories}
        onChange={(categories) => change({ categories })}
      />
    </StepPage>
  );
}
