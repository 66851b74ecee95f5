/*
 * Plays the football challenge through the page while changing the backend's match objects in
 * place. Timestamps set relative to the present push a match from open to finished to drawn,
 * without waiting for real kick-offs. The first test runs once per language and follows a
 * prediction to the winner's reveal; the second checks that a closed reveal doesn't come back
 * after a reload.
 */
import { challengeOf } from '../local-backend/football/challenge';
import { CLOSES_NEXT, DRAWN_NEXT } from '../local-backend/football/tournament';
import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { expect, test } from './app';
import { openRoute } from './openRoute';
import { SILVER_CUSTOMER } from './people';

for (const [language, { footballChallenge: words }] of Object.entries({ en, ar, ku })) {
  test(`a prediction is followed to its draw: ${language}`, async ({ page, openApp, backend }) => {
    await openApp({ language: language as 'en', phone: SILVER_CUSTOMER });
    await openRoute('FootballChallenge')(page);
    // Match numbers count from one, the array from zero. The object belongs to the backend's
    // state, so the assignments below are what the open page gets to see.
    const match = challengeOf(backend.state).matches[CLOSES_NEXT - 1]!;
    const see = (text: string) => expect(page.getByText(text).first()).toBeVisible();

    await page.getByRole('button', { name: words.draw, exact: true }).first().click();
    await page.getByRole('button', { name: words.confirmYes }).click();
    await see(words.predictionSaved);
    await see(`${words.alreadyPredicted}: ${words.draw}`);

    const now = Date.now();
    // The result equals the pick made above, which is what the earned ticket at the end depends
    // on.
    Object.assign(match, { startsAt: now - 120_000, resultAt: now, result: 'draw' });
    await see(words.matchResult);

    // The draw has begun a while ago, and the winner's moment is a few seconds away.
    match.winnerId = backend.state.people.find(({ phone }) => phone === SILVER_CUSTOMER)!.id;
    match.drawnAt = Date.now() - 52_000;
    await see(words.drawingWinner);
    const close = page.getByText(words.close, { exact: true });
    await expect(close).toBeHidden();
    await see('Avin R***');
    await close.click();
    await expect(page.getByText(words.drawRevealTitle)).toBeHidden();

    // With the reveal closed, the name can only come from the list of winners.
    await page.getByRole('tab', { name: words.winners }).click();
    await see('Avin R***');
    await page.getByRole('tab', { name: words.myPicks }).click();
    await see(words.ticketEarned);
  });
}

test('a draw that was left stays closed on the next visit', async ({ page, openApp, backend }) => {
  const { matches } = challengeOf(backend.state);
  matches[DRAWN_NEXT - 1]!.drawnAt = Date.now() - 56_000;
  await openApp();
  await openRoute('FootballChallenge')(page);
  const title = page.getByText('World Football Challenge Draw');
  await page.getByText('Close', { exact: true }).click();
  await expect(title).toBeHidden();

  await page.reload();
  await page.locator('video').waitFor({ state: 'detached' });
  await openRoute('FootballChallenge')(page);
  // The page's own buttons are awaited first, since a title is also hidden on a page that hasn't
  // rendered yet.
  await expect(page.getByRole('button', { name: 'Draw' }).first()).toBeVisible();
  await expect(title).toBeHidden();
});
