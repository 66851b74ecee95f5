/*
 * Checks that `useNewRow` settles only what was sent, and that `isAdded` holds just until
 * something new is typed.
 */
import { act, renderHook } from '@testing-library/react-native';

import { readRegistration } from '../registration';
import { useNewRow } from './useNewRow';

jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));

test('what is filled in while another row goes up can be added next', () => {
  const { result } = renderHook(() =>
    useNewRow(readRegistration({ id: 7 })!, {
      form: 'another photo',
      empty: { title: '' },
      list: 'gallery',
      // Nothing here calls `find`, so this answer plays no part.
      isIt: () => true,
    }),
  );
  const [first, second] = [{ title: 'Oven' }, { title: 'Bread' }];
  act(() => result.current.change(first));
  act(() => result.current.settle(first));
  // A late tap means the one that was added.
  expect(result.current).toMatchObject({ values: { title: '' }, isAdded: true });
  act(() => result.current.change(first));
  // The form moves on before the first row is settled; settling that one must not clear the
  // second.
  act(() => result.current.change(second));
  act(() => result.current.settle(first));
  expect(result.current).toMatchObject({ values: second, isAdded: false });
});
