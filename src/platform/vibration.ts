import { Vibration } from 'react-native';

/** Some devices and browsers can't, or are not allowed to. */
export function vibrate(milliseconds: number) {
  try {
    Vibration.vibrate(milliseconds);
  } catch {
    // What is shown along with it has to be enough.
  }
}
