/*
 * Describes the screens of the football challenge: its tabs, a question, and the draws. The tabs
 * are reached by opening the challenge, pressing a tab and scrolling down. For the two draws, the
 * backend is first told to begin one, so that the challenge finds it under way when it opens.
 */
import type { Page } from '@playwright/test';

import { DRAWN_NEXT } from '../../local-backend/football/tournament';
import { openRoute } from '../openRoute';
import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';

const openChallenge = openRoute('FootballChallenge');

/**
 * The wheel turns wherever the mouse is, so the mouse first goes over the last tab list. Without
 * that, something else on the page might scroll, or nothing.
 */
const scrollTo = (distance: number) => async (page: Page) => {
  await page.getByRole('tablist').last().hover();
  await page.mouse.wheel(0, distance);
};

/**
 * `exact` keeps out buttons whose longer names contain the word. The name is English, which is the
 * language `openScreen` uses unless told otherwise.
 */
const chooseDraw = (page: Page) =>
  page.getByRole('button', { name: 'Draw', exact: true }).first().click();

/** Opens the challenge when a match's draw has just begun, or the final one. */
const watchDraw = (body: object) => async (page: Page) => {
  // The address is built from the page's own, so the message goes to the server that the page came
  // from.
  await page.request.post(new URL('/control/football', page.url()).href, { data: body });
  await openChallenge(page);
  // The dialog of the draw opens without a press, so the step has to wait for it.
  await page.getByRole('dialog').waitFor();
};

export const football: AppScreen[] = [
  { name: 'football', phone: SILVER_CUSTOMER, path: [openChallenge] },
  { name: 'football-matches', path: [openChallenge, scrollTo(760)] },
  { name: 'football-question', phone: SILVER_CUSTOMER, path: [openChallenge, chooseDraw] },
  { name: 'football-guest', path: [openChallenge, chooseDraw] },
  {
    name: 'football-final-draw',
    phone: SILVER_CUSTOMER,
    path: [openChallenge, 'footballChallenge.finalDraw', scrollTo(760)],
  },
  {
    name: 'football-picks',
    phone: SILVER_CUSTOMER,
    path: [openChallenge, 'footballChallenge.myPicks', scrollTo(760)],
  },
  {
    name: 'football-winners',
    path: [openChallenge, 'footballChallenge.winners', scrollTo(760)],
  },
  { name: 'football-rules', path: [openChallenge, 'footballChallenge.rules', scrollTo(760)] },
  { name: 'football-match-draw', path: [watchDraw({ match: DRAWN_NEXT, draw: true })] },
  { name: 'football-grand-draw', path: [watchDraw({ finalDraw: true })] },
];
