import type { ReactNode } from 'react';

import type { Registration } from '../registration';

/** What each step of the registration is given. */
export interface StepProps {
  /** Nothing before the first step was saved. */
  registration: Registration | null;
  /** Stands above the form. */
  top: ReactNode;
  /**
   * Leads on, once the step is saved. Tells whether the app has the business as it is now; rejects
   * where the server knows of none.
   */
  nextStep: (saved: Registration | null) => Promise<boolean>;
  prevStep: () => void;
  /** Asks the server for the registration; nothing when it doesn't tell. */
  reload: () => Promise<Registration | null | undefined>;
}
