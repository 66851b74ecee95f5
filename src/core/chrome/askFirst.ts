import type { TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

interface Question {
  title: string;
  question?: string;
  /** What the button says that does it, */
  action: string;
  /** and the one that doesn't, if "Cancel" could be misread. */
  refusal?: string;
  /** It can't be taken back. */
  isFinal?: boolean;
  onYes: () => void;
}

/** Asks whether somebody means what they have pressed. */
export const askFirst = (
  text: TextLookup,
  { title, question, action, refusal = text('common.cancel'), isFinal, onYes }: Question,
) =>
  showDialog({
    title,
    text: question,
    buttons: [
      { text: refusal, style: 'cancel' },
      { text: action, style: isFinal ? 'destructive' : 'default', onPress: onYes },
    ],
  });
