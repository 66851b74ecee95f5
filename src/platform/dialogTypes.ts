export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface Dialog {
  title: string;
  text?: string;
  buttons: DialogButton[];
  /** The dialog went away without an answer, and there is no cancel button that could give it. */
  onDismiss?: () => void;
  /** It takes the place of one of the same kind that nobody has answered yet. */
  kind?: string;
}

/**
 * Shows a dialog, and tells the button that is pressed, or nothing when it is left without one. Gives
 * the function that takes it away unanswered.
 */
export type OpenDialog = (dialog: Dialog, onAnswer: (button?: DialogButton) => void) => () => void;
