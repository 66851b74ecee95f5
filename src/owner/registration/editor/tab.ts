import type { ReactNode } from 'react';

import type { Registration } from '../registration';

/** What each tab of the editor is given. */
export interface TabProps {
  business: Registration;
  /** Stands above the form. */
  top: ReactNode;
  /** What is shown is older than what the server has. */
  outdated: boolean;
  /** Shows the business as the server has it now. Tells whether it could be loaded. */
  reload: () => Promise<boolean>;
}
