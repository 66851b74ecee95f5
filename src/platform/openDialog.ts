import { Alert } from 'react-native';

import { onForeground } from './appState';
import { isCoverNew, noteCover } from './cover';
import type { OpenDialog } from './dialogTypes';

/**
 * Android shows one alert at a time. It says of the one before that it was dismissed, which nobody
 * did, and forgets one that is asked for while the app is away.
 */
export const openDialog: OpenDialog = ({ title, text, buttons }, onAnswer) => {
  let shown = 0;

  function show() {
    const own = ++shown;
    const answer = (button?: (typeof buttons)[number]) => () => {
      if (own !== shown) return;
      // The second of two quick taps was meant for what the dialog covers.
      if (isCoverNew()) {
        noteCover();
        return show();
      }
      close();
      onAnswer(button);
    };
    Alert.alert(
      title,
      text,
      buttons.map((button) => ({ ...button, onPress: answer(button) })),
      { cancelable: buttons.some(({ style }) => style === 'cancel'), onDismiss: answer() },
    );
  }

  const endWatch = onForeground(show);
  const close = () => {
    shown = 0;
    endWatch();
  };
  show();
  return close;
};
