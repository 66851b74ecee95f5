import { PhotosStep } from './PhotosStep';
import type { StepProps } from './step';

/** Step 7. */
export const Gallery = (step: StepProps) => <PhotosStep {...step} name="gallery" />;
