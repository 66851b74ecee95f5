import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';

import type { ApprovalState } from '../records/approval';
import { STATE_TEXTS } from './BusinessSelector';

interface Props {
  state: Exclude<ApprovalState, 'approved'>;
  onChange?: () => void;
}

/** In the place of a menu that opens with the approval of its business. */
export function LockedMenu({ state, onChange }: Props) {
  const text = useText();
  return (
    <Notice
      icon={state === 'pending' ? 'solar:hourglass-linear' : 'solar:close-circle-linear'}
      title={text(STATE_TEXTS[state])}
      text={text('menuManagement.menuManagementAfterApproval')}
      button={onChange && { text: text('menuManagement.changeBusiness'), onPress: onChange }}
    />
  );
}
