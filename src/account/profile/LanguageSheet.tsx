import LanguageSwitcherModal from '@/core/chrome/LanguageSwitcherModal';
import { textIn } from '@/i18n/i18n';
import { showToast } from '@/platform/toast';

interface Props {
  open: boolean;
  onClose: () => void;
}

/** The same list as in the head of the tabs, and a word that the choice has arrived. */
export const LanguageSheet = ({ open, onClose }: Props) => (
  <LanguageSwitcherModal
    isOpen={open}
    onClose={onClose}
    onChosen={(language) =>
      showToast({ kind: 'success', title: textIn(language)('common.success') })
    }
  />
);
