import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { useForm } from './useForm';

const check = ({ name, city }: { name: string; city: string }) => ({
  city: city ? undefined : 'City?',
  name: name ? undefined : 'Name?',
});

test('a form is sent once nothing is wrong, and leads to the first thing that is', () => {
  // The scrolling waits for a timer, which `runAllTimers` sets off below.
  jest.useFakeTimers();
  const send = jest.fn();
  const scrollTo = jest.fn();
  const { result } = renderHook(() => useForm({ name: '', city: '' }, check));
  // Read anew each time, since every render returns new functions that close over the current
  // values.
  const form = () => result.current;
  const errors = () => [form().errorOf('name'), form().errorOf('city')];
  form().scroller.current = { scrollTo } as unknown as ScrollView;
  const standAt = (y: number) => ({ nativeEvent: { layout: { y } } }) as LayoutChangeEvent;
  form().part('name').onLayout(standAt(100));
  form().part('city').onLayout(standAt(300));
  expect(errors()).toEqual([undefined, undefined]);

  act(() => form().submit(send));
  expect(errors()).toEqual(['Name?', 'City?']);
  jest.runAllTimers();
  // The smaller of 100 and 300, less a margin of 18, gives 82.
  expect(scrollTo.mock.calls).toEqual([[{ y: 82 }]]);

  // Emptied again, it isn't called wrong while somebody works on it.
  act(() => form().change({ name: 'Sara' }));
  act(() => form().change({ name: '' }));
  expect(errors()).toEqual([undefined, 'City?']);

  act(() => form().change({ name: 'Sara', city: 'Erbil' }));
  act(() => form().submit(send));
  expect(send.mock.calls).toEqual([[{ name: 'Sara', city: 'Erbil' }]]);

  // What the server refuses stands beside its field until that is changed.
  act(() => form().refuse({ city: 'Nobody delivers there' }));
  // The check finds nothing wrong with "Erbil", so the server's reason shows. Changing the city
  // takes it off the told fields, which hides that reason.
  expect(errors()).toEqual([undefined, 'Nobody delivers there']);
  act(() => form().change({ city: 'Duhok' }));
  expect(errors()).toEqual([undefined, undefined]);
});
