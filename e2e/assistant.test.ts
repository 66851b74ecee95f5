/*
 * Talks to the assistant as a customer does, by typing or by voice, and follows the answers to the
 * cart, to the choices of a dish and into the history of chats. `ask` sends a question and doesn't
 * wait, so that a test can act while the answer is on its way. `holdAnswers` and the faults of the
 * backend decide when an answer comes and whether it is a good one. Results are read from the
 * page, from the cart in the browser's storage and from the requests that the backend has noted.
 * Listeners for a request or an answer are set up before the step that causes it, or they could
 * miss it.
 */
import type { Page } from '@playwright/test';

import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { expect, holdAnswers, test } from './app';
import { NEWCOMER, SILVER_CUSTOMER } from './people';

/**
 * A name matches by any part of it, and several matches would make a click fail. The last one is
 * taken.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name }).last();
const openChat = (page: Page, texts: Pick<typeof en, 'mobileNav'> = en) =>
  page.getByRole('tab', { name: texts.mobileNav.ai }).last().click();

/**
 * Returns as soon as Enter is pressed. Whoever needs the answer has to wait for it.
 */
async function ask(page: Page, question: string) {
  await page.getByRole('textbox').last().fill(question);
  await page.keyboard.press('Enter');
}

/** The names of what the phone keeps in its cart. */
const cartOf = (page: Page) =>
  page.evaluate(() => {
    // The key is found by a part of it. As long as nothing is kept, the cart counts as empty, so
    // asking too early gives [] and not an error.
    const kept = Object.entries(localStorage).find(([key]) => key.includes('@cart_items'))?.[1];
    const { items } = JSON.parse(kept ?? '{"items":[]}') as { items: { name: string }[] };
    return items.map(({ name }) => name);
  });

/**
 * A wish has either an `item`, which can be added right away, or a `choice`, which has to be made
 * before that. The test tells them apart by which of the two is there.
 */
const wishes = [
  { language: 'en', texts: en, question: 'kebab in Erbil under 10,000', choice: 'Half' },
  { language: 'ar', texts: ar, question: 'شي حلو للأطفال', item: 'بان كيك' },
  { language: 'ku', texts: ku, question: 'پیتزا بۆ چوار کەس', choice: 'بچووک، 24 سم' },
] as const;

for (const { language, texts, question, ...end } of wishes) {
  const words = texts.aiAssistant;

  // Three languages and two ways make six tests, each with a title of its own.
  for (const way of ['typed', 'spoken']) {
    test(`${language}: two taps lead from a ${way} wish to the cart, or to its choices`, async ({
      page,
      openApp,
    }) => {
      await openApp({ language, phone: NEWCOMER });
      await openChat(page, texts);
      if (way === 'typed') await ask(page, question);
      else {
        // The button is held down and not clicked, since letting go is what sends the recording.
        // The shown second makes sure that something has been recorded by then.
        const { x, y } = (await button(page, words.voiceInput).boundingBox())!;
        await page.mouse.move(x + 20, y + 20);
        await page.mouse.down();
        await expect(page.getByText('0:01')).toBeVisible();
        await page.mouse.up();
      }
      // Both ways have to lead to the same words in the chat, so from here on it no longer matters
      // whether the wish was typed or spoken.
      await expect(page.getByText(question, { exact: true }).last()).toBeVisible();

      if ('item' in end) {
        await page.getByRole('button', { name: `${words.add}: ${end.item}` }).click();
        await page.getByRole('dialog').getByText(words.addToCart).click();
        await expect(page.getByText(words.addedToCart)).toBeVisible();
        // Asked repeatedly, because the message can be on the screen before the cart has been
        // written to the storage.
        await expect.poll(() => cartOf(page)).toEqual([end.item]);
      } else {
        await page.getByRole('button', { name: words.chooseOptions }).first().click();
        await expect(page.getByRole('radio', { name: end.choice })).toBeVisible();
      }
    });
  }
}

test('a look at another tab takes neither the chat nor the answer that is on its way', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  const answer = await holdAnswers(page, '/assistant/message');
  const asked = page.waitForRequest('**/assistant/message');
  await ask(page, 'pizza');
  // The question has to be on its way before the tab changes. Otherwise the test could leave the
  // chat before anything was asked.
  await asked;
  const draft = page.getByRole('textbox', { name: en.aiAssistant.placeholder });
  await draft.fill('and a cola');
  await page.getByRole('tab', { name: en.mobileNav.profile }).last().click();
  await expect(draft).toBeHidden();
  // The answer arrives while the profile is open, which is the moment that the chat has to
  // outlast. Both the answer and the unsent draft have to be there on return.
  const arrived = page.waitForResponse('**/assistant/message');
  answer();
  await arrived;
  await openChat(page);
  await expect(page.getByText('Margherita').first()).toBeVisible();
  await expect(draft).toHaveValue('and a cola');
});

test('who changes the language in the chat is greeted in it', async ({ page, openApp }) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await button(page, en.aiAssistant.changeLanguage).click();
  // The list still names the language in English, as the app changes only with this tap.
  await page.getByRole('radio', { name: 'Kurdish' }).click();
  await expect(page.getByText(/^سڵاو Sara/)).toBeVisible();
});

test('a late answer belongs to the chat that was left', async ({ page, openApp }) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  const answerFirst = await holdAnswers(page, '/assistant/message');
  const asked = page.waitForRequest('**/assistant/message');
  await ask(page, 'pizza');
  await asked;
  await button(page, en.aiAssistant.newChat).click();
  // Playwright asks the newest route first, so this one catches the second question. The first
  // question is already held by the older route, and each can be released alone.
  const answerSecond = await holdAnswers(page, '/assistant/message');
  await ask(page, 'Hi');
  const arrived = page.waitForResponse('**/assistant/message');
  answerFirst();
  await arrived;
  // The late answer may not end the waiting for the newer one. That the word still stands there
  // shows that the new chat hasn't taken it for its own.
  await expect(page.getByText(en.aiAssistant.thinking)).toBeVisible();
  answerSecond();
  await expect(page.getByText('Hi Sara!')).toBeVisible();
  await expect(page.getByText('Margherita')).toBeHidden();
  await expect(page.getByText(en.aiAssistant.thinking)).toBeHidden();
});

test('a failed question is asked again as it was, with the choice that it came from', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await ask(page, 'water');
  await expect(button(page, en.aiAssistant.intentMarket)).toBeVisible();
  // A network that wants a sign-in answers with a page.
  backend.faults.add({ path: '/assistant/message', kind: 'html', times: 1 });
  await button(page, en.aiAssistant.intentMarket).click();
  await expect(page.getByText(en.aiAssistant.assistantError)).toBeVisible();
  await button(page, en.aiAssistant.retry).click();
  await expect(page.getByText(/water, 1 L/).first()).toBeVisible();
  // The bubble stands there once.
  const bubble = page.getByText(en.aiAssistant.intentMarket, { exact: true });
  // The failed try and its repetition share one bubble. Only visible ones are counted, as the same
  // words may also stand in elements that aren't shown.
  await expect(bubble.filter({ visible: true })).toHaveCount(1);
  await button(page, en.aiAssistant.followups.cheaper).click();
  await expect(page.getByText('These cost the least.')).toBeVisible();
  await button(page, en.aiAssistant.followups.more).click();
  // "More" after "cheaper" goes on with the cheap ones, so the sentence stands there a second
  // time.
  await expect(page.getByText('These cost the least.')).toHaveCount(2);

  const asked = backend.requests.filter(({ path }) => path === '/assistant/message');
  // The failed try counts too, so `water` with `market` comes twice, and the repetition has lost
  // nothing. Follow-ups carry the first wish in brackets: it is `Show more (water)`, and not the
  // words of the follow-up before it.
  expect(asked.map(({ body }) => [body.message, body.selected_intent])).toEqual([
    ['water', undefined],
    ['water', 'market'],
    ['water', 'market'],
    ['Cheaper options (water)', undefined],
    ['Show more (water)', undefined],
  ]);

  // A rating is given, and taken back.
  const rated = () => backend.requests.filter(({ path }) => path.endsWith('/feedback'));
  // The same box is tapped twice: the first tap sends POST, the second DELETE. Waiting for each
  // request keeps the two in order.
  for (const method of ['POST', 'DELETE']) {
    await page.getByRole('checkbox', { name: en.aiAssistant.helpful }).last().click();
    await expect.poll(() => rated().at(-1)?.method).toBe(method);
  }
});

test('old chats are found again, and end where they ended', async ({ page, openApp, backend }) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await openChat(page);
  const words = en.aiAssistant;
  await button(page, words.history).click();
  // The word `messages` picks the chats themselves and leaves out the buttons that delete them.
  const rows = page.getByRole('dialog').getByRole('button', { name: /messages/ });
  await expect(rows).toHaveCount(2);

  // Only the first try fails. The list has to stay open after it, since the same row is tapped
  // again.
  backend.faults.add({ path: '/assistant/sessions/*', kind: 'fail', times: 1 });
  await rows.first().click();
  await expect(page.getByText(words.historyOpenError)).toBeVisible();
  await rows.first().click();
  // The chat opens at its end, so the last answer has to be in sight without scrolling.
  await expect(page.getByText('Pistachio ice cream').first()).toBeInViewport();
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, words.history).click();
  await page
    .getByRole('button', { name: new RegExp(words.deleteChat) })
    .first()
    .click();
  // The exact name belongs to the button that confirms. Those in the rows go on with the name of
  // their chat.
  await page.getByRole('button', { name: words.deleteChat, exact: true }).click();
  // It was the open one, so its messages go with it.
  await expect(page.getByText(words.title)).toBeVisible();
  await button(page, words.history).click();
  await expect(rows).toHaveCount(1);
});

test('a chat that is deleted late takes no newer one along', async ({ page, openApp, backend }) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await openChat(page);
  const words = en.aiAssistant;
  await button(page, words.history).click();
  await page.getByRole('button', { name: /60 messages/ }).click();
  await button(page, words.history).click();
  // Begins only after the chat was opened, as the route catches every request to this path. The
  // deletion reaches the backend at once, and only its answer is kept back, so the app doesn't
  // know yet that the chat is gone.
  const release = await holdAnswers(page, '/assistant/sessions/LONG');
  await page.getByRole('button', { name: `${words.deleteChat}: kebab` }).click();
  await page.getByRole('button', { name: words.deleteChat, exact: true }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, words.newChat).click();
  await ask(page, 'Hi');
  await expect(page.getByText('Hi Avin!')).toBeVisible();

  // The answer to the deletion comes when another chat is already open. Clearing whatever is open
  // at that moment would take the new one.
  const deleted = page.waitForResponse((reply) => reply.url().endsWith('/LONG'));
  release();
  await deleted;
  await button(page, words.history).click();
  await expect(page.getByRole('button', { name: /60 messages/ })).toBeHidden();
  await expect(page.getByText('Hi Avin!').first()).toBeVisible();
  // One deletion was sent, for the old chat, and none for the newer one.
  expect(backend.requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('the next question is in sight, however long the answer before it is', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await ask(page, 'cook dolma');
  await button(page, 'Search all ingredients').click();
  await expect(page.getByText(en.aiAssistant.ingredientsFoundHeader)).toBeInViewport();
  await ask(page, 'Thanks!');
  // A text that is scrolled away counts as visible, so the test asks whether it is within the
  // window.
  await expect(page.getByText('Enjoy it!')).toBeInViewport();
});

test('all of a recipe is added from where the finger is, and "Latest" waits for a scroll', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await ask(page, 'cook dolma');
  await button(page, 'Search all ingredients').click();
  await expect(page.getByText(en.aiAssistant.ingredientsFoundHeader)).toBeInViewport();
  const latest = page.getByText(en.aiAssistant.scrollToBottom);
  const add = page.getByRole('button', { name: /^Add: / });
  // The second round takes the button at place 1, so the first one has to remain in the list after
  // its ingredient was added.
  for (const place of [0, 1]) {
    await add.nth(place).scrollIntoViewIfNeeded();
    // Measured after scrolling and before the tap. The confirmation and the cart's bar both need
    // room, and yet the button may not move from under the finger.
    const before = await add.nth(place).boundingBox();
    await add.nth(place).click();
    await page.getByRole('dialog').getByText(en.aiAssistant.addToCart).click();
    // With the first one, the cart's bar comes too.
    await expect(page.getByText(en.aiAssistant.addedToCart)).toHaveCount(place + 1);
    // The text may be a part of a longer one, so `2 item` also finds "2 items".
    await expect(page.getByText(`${place + 1} item`).last()).toBeVisible();
    await expect.poll(() => add.nth(place).boundingBox()).toEqual(before);
  }
  // The chat has grown by the confirmations, but nobody has scrolled away from its end, so there
  // is nothing to return to. The button is expected only after the wheel has turned upwards.
  await expect(latest).toBeHidden();
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, -400);
  await latest.click();
  await expect(page.getByText(en.aiAssistant.ingredientsFoundHeader)).toBeInViewport();
  await expect(latest).toBeHidden();
});

test('an answer that comes while a menu covers the chat is in sight afterwards', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await ask(page, 'pizza');
  const choose = page.getByRole('button', { name: /^Choose options: Margherita/ });
  await choose.first().waitFor();
  // The delay of 1.5 seconds gives the test time to open the menu before the answer arrives. It
  // applies to one question, the one about dolma.
  backend.faults.add({ path: '/assistant/message', kind: 'slow', ms: 1500, times: 1 });
  const answered = page.waitForResponse((reply) => reply.url().endsWith('/assistant/message'));
  await ask(page, 'dolma');
  await choose.first().click();
  await expect(page.getByRole('radio', { name: 'Small, 24 cm' })).toBeVisible();
  await answered;
  // Two steps lead back: Escape closes the choices, and Back leaves the menu that lies over the
  // chat.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Back' }).first().click();
  await expect(page.getByText('Dolma', { exact: true }).first()).toBeInViewport();
});

test('a press on a card counts, also when its picture arrives under the mouse', async ({
  page,
  openApp,
}) => {
  let arrive = () => {};
  // All pictures wait for this promise, so the test decides when they appear: between the press
  // and the release of the mouse.
  const arrived = new Promise<void>((resolve) => (arrive = resolve));
  await page.route('**/pictures/**', async (route) => {
    await arrived;
    await route.continue();
  });
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await ask(page, 'pizza');
  const card = page.getByRole('button', { name: /^Margherita/ }).first();
  const picture = card.locator('img');
  await expect(picture).toBeHidden();
  // The picture has its place in the card before it is shown, so its middle can be measured
  // already.
  const { x, y, width, height } = (await picture.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  arrive();
  // The press began on what was there before the picture, and the release falls on the picture. A
  // browser then gives the click to an element that holds both, so the card has to be the one that
  // listens.
  await expect(picture).toBeVisible();
  await page.mouse.up();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a proposal goes into the cart once, however often it is tapped', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await ask(page, 'add a cola');
  await button(page, en.aiAssistant.cartProposalConfirm).dblclick();
  await expect(page.getByText(en.aiAssistant.addedToCart)).toHaveCount(2);
  // The pattern begins at the start of the text, so 11 items wouldn't pass, and neither would the
  // 2 that a double tap could make.
  await expect(page.getByText(/^1 item/).last()).toBeVisible();
  // It isn't offered once more after a look at something else.
  await page.getByRole('tab', { name: en.mobileNav.profile }).click();
  await openChat(page);
  // The count is the same as before the look at the profile. A third would mean that the proposal
  // was carried out again.
  await expect(page.getByText(en.aiAssistant.addedToCart)).toHaveCount(2);
  await button(page, en.aiAssistant.clearChat).click();
  await expect(page.getByText(en.aiAssistant.title)).toBeVisible();
});

test('whoever only taps the microphone hears how it works, and sends nothing', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  await openChat(page);
  await button(page, en.aiAssistant.voiceInput).click();
  await expect(page.getByText(en.aiAssistant.voiceHoldHint)).toBeVisible();

  // Without a finger, the recording has buttons of its own.
  await button(page, en.aiAssistant.voiceInput).focus();
  // The keyboard starts a recording without anything being held down, so there is no letting go
  // that could end it. It is ended here with the button that discards it.
  await page.keyboard.press('Enter');
  await button(page, en.aiAssistant.voiceCancel).click();
  await expect(button(page, en.aiAssistant.voiceInput)).toBeVisible();
  // Checked at the end, so that it covers the short tap as well as the discarded recording.
  // Comparing with an empty list shows the requests themselves if there are some.
  expect(backend.requests.filter(({ path }) => path.startsWith('/assistant'))).toEqual([]);
});
