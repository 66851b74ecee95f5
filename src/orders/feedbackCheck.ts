import { DeviceEventEmitter } from 'react-native';

const FEEDBACK_CHECK = 'ziruzi:order-feedback-check';

interface FeedbackCheck {
  /** Who asks; it changes nothing. */
  reason: string;
  /** Whether it may follow the last look sooner than usual. */
  force: boolean;
}

/** Asks the rating prompt to look whether an order waits to be rated. */
export const requestFeedbackCheck = (reason: string, force: boolean) =>
  DeviceEventEmitter.emit(FEEDBACK_CHECK, { reason, force } satisfies FeedbackCheck);

export function onFeedbackCheck(callback: (check: FeedbackCheck) => void) {
  const subscription = DeviceEventEmitter.addListener(FEEDBACK_CHECK, callback);
  return () => subscription.remove();
}
