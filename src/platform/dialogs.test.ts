/*
 * Runs the row of dialogs against a phone that the tests act out: `mockPhone` notes the alerts
 * that were shown and holds the open one, and `returns` brings the app back to the screen. Time is
 * faked, so a tap comes as late as a test says. The row lives on from one test to the next, so
 * each has to answer all that it asked.
 */
import { showDialog } from './dialogs';

/** Alerts as Android has them: one at a time, and none while the app is away. */
const mockPhone = {
  isAway: false,
  shown: [] as string[],
  open: undefined as { title: string; tell: (...answer: unknown[]) => void } | undefined,
  returns: () => {},
};
jest.mock('./appState', () => ({
  onForeground(callback: () => void) {
    mockPhone.returns = callback;
    return () => (mockPhone.returns = () => {});
  },
}));
jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({
      ...{ buttonClicked: 'buttonClicked', dismissed: 'dismissed' },
      ...{ buttonPositive: -1, buttonNegative: -2 },
    }),
    showAlert({ title }: { title: string }, _onError: unknown, tell: () => void) {
      if (mockPhone.isAway) return;
      const former = mockPhone.open;
      mockPhone.open = { title, tell };
      mockPhone.shown.push(title);
      // An alert that is replaced hears of its dismissal only once the new one is open. That must
      // not pass for an answer.
      setTimeout(() => former?.tell('dismissed'));
    },
  },
}));

jest.useFakeTimers();
const answered = jest.fn();
beforeEach(() => {
  mockPhone.shown = [];
  answered.mockClear();
});

const ask = (title: string, more?: object) =>
  showDialog({ title, buttons: [{ text: 'OK', onPress: () => answered(title) }], ...more });

/** Once the user has read it. */
function pressOk(afterMs = 2000) {
  jest.advanceTimersByTime(afterMs);
  const alert = mockPhone.open;
  // Emptied before the answer is told, since that may open the next alert at once, which would be
  // wiped here otherwise.
  mockPhone.open = undefined;
  alert?.tell('buttonClicked', -1);
}

test('two that come at once are answered one after the other', () => {
  ask('one');
  ask('two');
  pressOk();
  expect(answered.mock.calls).toEqual([['one']]);
  // Meant for the first one.
  pressOk(100);
  pressOk();
  expect(answered.mock.calls).toEqual([['one'], ['two']]);
  // The second 'two' is shown after the tap at 100 ms, which is below the 250 ms of `REACTION_MS`
  // and doesn't count.
  expect(mockPhone.shown).toEqual(['one', 'two', 'two']);
  expect(mockPhone.open).toBeUndefined();
});

test('one that is asked for while the app is away is shown when it returns', () => {
  mockPhone.isAway = true;
  ask('placed');
  jest.advanceTimersByTime(5000);
  mockPhone.isAway = false;
  mockPhone.returns();
  // The one that was open before the next absence is shown anew, and nobody has answered it yet.
  jest.advanceTimersByTime(5000);
  mockPhone.returns();
  jest.advanceTimersByTime(5000);
  expect(answered).not.toHaveBeenCalled();
  pressOk();
  mockPhone.returns();
  expect(answered).toHaveBeenCalledTimes(1);
  expect(mockPhone.open).toBeUndefined();
});

test('what says the same, or is of one kind, is said once', () => {
  const failure = { buttons: [{ text: 'OK' }] };
  ask('It failed', failure);
  ask('It failed', failure);
  ask('one order', { kind: 'orders' });
  ask('two orders', { kind: 'orders' });
  pressOk();
  // 'two orders' is open by now and gives way to this one; 'one order' was replaced while it still
  // waited, so it was never shown.
  ask('three orders', { kind: 'orders' });
  pressOk();
  expect(mockPhone.shown).toEqual(['It failed', 'two orders', 'three orders']);
  expect(answered.mock.calls).toEqual([['three orders']]);
  expect(mockPhone.open).toBeUndefined();
});
