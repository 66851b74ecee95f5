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
}
