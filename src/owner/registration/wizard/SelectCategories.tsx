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
  const { save, foot } = useStepSave(
    step,
    2,
    'registerBusinessForm.selectCategories.toastSaveError',
  );
  const businessCategoryHandler = () => save({ ...values, step: 2 }, () => settle(values));

  return (
    <FormPage
      top={top}
      locked={foot.busy}
      foot={<StepFoot {...foot} onBack={prevStep} onNext={businessCategoryHandler} />}
    >
      <CategoryBrowser
        chosen={values.categories}
        onChange={(categories) => change({ categories })}
      />
    </FormPage>
  );
}
