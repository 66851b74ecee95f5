import { render, screen } from '@testing-library/react-native';

import { Field } from './Field';

test('a phone reads an error aloud, but no hint', () => {
  render(<Field hint="With the city" />);
  expect(screen.getByText('With the city').props.accessibilityLiveRegion).toBeUndefined();
  screen.rerender(<Field hint="With the city" error="Too short" />);
  expect(screen.getByText('Too short').props.accessibilityLiveRegion).toBe('assertive');
});
