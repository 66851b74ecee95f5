/*
 * Checks that the delete button of `BannerField` does nothing while a pick is open and works again
 * after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { pickMedia } from '@/platform/pickMedia';

import { Providers } from '../../../../testing/Providers';
import { BannerField } from './BannerField';

jest.mock('@/platform/pickMedia', () => ({ pickMedia: jest.fn() }));

test('the stored banner can be deleted only while no other one is on its way', async () => {
  let cancel = () => {};
  // The pick stays open until the test calls `cancel`, which resolves it with an empty list, as if
  // nothing was chosen.
  jest.mocked(pickMedia).mockReturnValue(new Promise((resolve) => (cancel = () => resolve([]))));
  const onDeleteStored = jest.fn();
  render(
    <Providers>
      <BannerField
        picked={null}
        stored="/banner.jpg"
        onPick={jest.fn()}
        onDeleteStored={onDeleteStored}
      />
    </Providers>,
  );
  // Lets pending updates from the first render finish.
  await act(async () => undefined);
  const pressDelete = () => fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  fireEvent.press(screen.getByRole('button', { name: 'Change banner' }));
  pressDelete();
  expect(onDeleteStored).not.toHaveBeenCalled();
  await act(async () => cancel());
  pressDelete();
  // Exactly one call shows that the earlier press wasn't kept and carried out later.
  expect(onDeleteStored).toHaveBeenCalledTimes(1);
});
