import { PhotosStep } from './PhotosStep';
import type { StepProps } from './step';

/** Step 6. */
export const WorkSamples = (step: StepProps) => <PhotosStep {...step} name="workSamples" />;
