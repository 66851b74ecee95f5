import { fireEvent, render, screen } from '@testing-library/react-native';

import { ChoiceSheet } from './ChoiceSheet';

const CITIES = [
  { value: 1, label: 'Erbil' },
  { value: 2, label: 'Duhok' },
];

test('one of the found choices is taken, and the next search begins anew', () => {
  const onSelect = jest.fn();
  const onClose = jest.fn();
  const draw = (open: boolean) => (
    <ChoiceSheet
      open={open}
      title="City"
      choices={CITIES}
      // As the server sends some ids.
      selected={'2' as never}
      search={{
        placeholder: 'Search',
        find: (typed) => CITIES.filter(({ label }) => label.startsWith(typed)),
      }}
      onSelect={onSelect}
      onClose={onClose}
    />
  );
  render(draw(true));
  const shown = () => screen.getAllByRole('radio').map(({ props }) => props.accessibilityState);
  expect(shown()).toEqual([{ checked: false }, { checked: true }].map(expect.objectContaining));

  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'Er');
  expect(shown()).toHaveLength(1);
  fireEvent.press(screen.getByText('Erbil'));
  expect([onSelect.mock.calls, onClose.mock.calls]).toEqual([[[1]], [[]]]);

  screen.rerender(draw(false));
  screen.rerender(draw(true));
  expect(shown()).toHaveLength(2);
});
