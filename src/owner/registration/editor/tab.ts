import type { ReactNode } from 'react';

import type { Registration } from '../registration';

/** What each tab of the editor is given. */
export interface TabProps {
  business: Registration;
  /** Stands above the form. */
  top: ReactNode;
  /** Shows the business as the server has it now. Tells whether it could be loaded. */
  reload: () => Promise<boolean>;
}
