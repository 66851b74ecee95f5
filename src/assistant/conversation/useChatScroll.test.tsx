import { act, renderHook } from '@testing-library/react-native';

import { makeMessage } from './messages';
import { useChatScroll } from './useChatScroll';

const question = makeMessage('user', 'pizza');
const answer = makeMessage('assistant', 'This is what I found.');
const added = makeMessage('status', 'Added to cart');
const notice = makeMessage('system', 'Could not add this item.');

test('a new message moves the list, and one that is the last again does not', () => {
  const scrollTo = jest.fn();
  const scrollBy = jest.fn();
  const { result, rerender } = renderHook(useChatScroll, { initialProps: [question] });
  result.current.list.current = { scrollTo, scrollBy };
  const layOut = ({ id }: typeof answer, height: number) =>
    act(() => result.current.onLatestLayout(id, height));
  act(() => result.current.onHeight(500));

  rerender([question, answer]);
  layOut(answer, 1460);
  // Its start stands a little below the top.
  expect(scrollTo.mock.lastCall).toEqual([1000, false]);

  // What is read stays where it is, when the end below it moves away.
  scrollTo.mockClear();
  rerender([question, answer, added]);
  layOut(added, 50);
  act(() => result.current.onHeight(440));
  expect(scrollBy.mock.calls).toEqual([[50], [60]]);
  expect(scrollTo).not.toHaveBeenCalled();

  rerender([question, answer, notice]);
  layOut(notice, 60);
  expect(scrollTo.mock.lastCall).toEqual([0, false]);

  scrollTo.mockClear();
  rerender([question, answer]);
  // The choices below it are there again.
  layOut(answer, 1500);
  expect(scrollTo).not.toHaveBeenCalled();
});
