import type { ReactNode } from 'react';

import type { Registration } from '../registration';

/** What each step of the registration is given. */
export interface StepProps {
  /** Nothing before the first step was saved. */
  registration: Registration | null;
  /** Stands above the form. */
  top: ReactNode;
  /** Leads on, once the step is saved, with the business as it is now; nothing if it didn't load. */
  nextStep: (saved: Registration | undefined) => void;
  prevStep: () => void;
  /** Asks the server for the registration; nothing when it doesn't tell. */
  reload: () => Promise<Registration | null | undefined>;
}
