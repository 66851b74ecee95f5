/*
 * Draws four hearts for three businesses and records through profilers which of them render after
 * a press. It guards the narrow store selectors of the button: a change to one business must not
 * redraw a whole list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import { readBusiness } from '@/core/records/readBusiness';
import { useUserStore } from '@/core/session/useUserStore';

import { answerRequests } from '../../testing/answerRequests';
import { showScreen } from '../../testing/showScreen';
import { FavoriteHeartButton } from './FavoriteHeartButton';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 1 } }) }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

test('a heart’s press draws the hearts of its business anew, and no others', async () => {
  answerRequests(() => ({ data: {} }));
  act(() => useUserStore.getState().setUser({ id: 1 }));
  const drawn: string[] = [];
  // The first character is the business id, so two of the hearts belong to business 5.
  const places = ['5 in a list', '6 in a list', '5 on its page', '7 in a list'];
  await showScreen('Main', () =>
    places.map((place) => (
      <Profiler key={place} id={place} onRender={(id) => drawn.push(id)}>
        <FavoriteHeartButton business={readBusiness({ id: Number(place[0]) })} />
      </Profiler>
    )),
  );

  // Forgets the first drawing, in which every heart takes part.
  drawn.length = 0;
  await act(async () => fireEvent.press(screen.getAllByRole('button')[0]!));
  // A set, because a heart may draw more than once: when saving begins and when it ends.
  expect(new Set(drawn)).toEqual(new Set(['5 in a list', '5 on its page']));
});
