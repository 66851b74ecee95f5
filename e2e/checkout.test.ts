/*
 * Takes carts from the menu to a placed order in three languages while the requests for orders go
 * wrong on purpose. `meetCustomer` supplies the customer's actions in the words of the chosen
 * language, `spoilOrders` interferes with the requests and takes over the page's clock, and
 * `watchOrders` reads what the backend really stored. What the tests guard is that a retry after a
 * doubtful answer never leaves a second order. Interference starts once the app is open, and
 * watching starts before the first order is sent.
 */
import type { Page, Request } from '@playwright/test';

import type { Backend } from '../local-backend/server';
import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { carryOut, expect, test } from './app';
import { SILVER_CUSTOMER } from './people';

/** All three are on the first tab. */
const [GRILL, FISH_GRILL, CAFE] = [101, 105, 106];
const KEBAB = 1010002;
const AYRAN = 1010019;
const FISH_SOUP = 1050004;
/** One alone is below the minimum of its business. */
const COFFEE = 1060001;

/**
 * What becomes of the requests for orders, one after the other. `failed`: the server fails before it
 * has done anything. `lost`: the request never arrives. `unanswered`: the order is placed, but
 * nobody hears of it.
 */
type Trouble = 'failed' | 'lost' | 'unanswered';

type Texts = Pick<typeof en, 'menuPage' | 'multiBusiness' | 'mobileNav' | 'menus' | 'common'>;

/**
 * Each entry yields two tests. The troubles are used up in order, one for each request: in English
 * the first request fails and the second is carried out without an answer.
 */
const languages: {
  language: 'en' | 'ar' | 'ku';
  texts: Texts;
  troubles: Trouble[];
}[] = [
  { language: 'en', texts: en, troubles: ['failed', 'unanswered'] },
  { language: 'ar', texts: ar, troubles: ['lost'] },
  { language: 'ku', texts: ku, troubles: ['unanswered'] },
];

for (const { language, texts, troubles } of languages) {
  const { menuPage: words, multiBusiness: copy, menus, common } = texts;

  test(`a cart becomes one order, with options and points: ${language}`, async ({
    page,
    openApp,
    backend,
  }) => {
    const { button, answer, openMenu, addToCart, closeSheet } = meetCustomer(page, backend, texts);
    await openApp({ phone: SILVER_CUSTOMER, language });
    const waitForDoubt = await spoilOrders(page, troubles);
    const placed = watchOrders(backend);

    await openMenu(GRILL);
    await addToCart(AYRAN);
    await button(words.viewCart).click();
    // One ayran is too little to order. Two more make three, which enables the button and is the
    // quantity expected in the stored order.
    await expect(button(words.placeOrder)).toBeDisabled();
    await button(common.oneMore).click();
    await button(common.oneMore).click();
    await expect(button(words.placeOrder)).toBeEnabled();
    await closeSheet();
    // The positions count through all the radio buttons of the sheet. Both choices end up in
    // `optionIds`, so 0 and 3 belong to different groups; two from one group would replace each
    // other.
    await addToCart(KEBAB, [0, 3]);

    await button(words.viewCart).click();
    await page.getByRole('checkbox', { name: words.useZezPoints }).click();
    await button(words.placeOrder).click();
    await button(words.sendNow).click();
    // In Arabic this runs once, for `lost`, and the second request meets no trouble. In English it
    // runs for `failed` and stops at `unanswered`. In Kurdish it stops at once, because the first
    // request already placed the order.
    for (const trouble of troubles) {
      // The list of orders has it.
      if (trouble === 'unanswered') break;
      await waitForDoubt();
      // The question is closed once without a decision. Pressing the order button must bring it up
      // again, and only then does the customer choose to order again.
      await answer(words.orderInDoubt, words.close);
      await button(words.placeOrder).click();
      await answer(words.orderInDoubt, menus.orderAgainTitle);
      await button(words.sendNow).click();
    }
    await expect(page.getByText(words.orderPlaced)).toBeVisible();
    // Orders that were stored without an answer count as well, so a needless retry would show up
    // here as 2.
    await expect.poll(() => placed().length).toBe(1);
    await expect(page.getByText(`#${placed()[0]!.id}`).last()).toBeVisible();
    expect(placed()).toMatchObject([
      {
        businessId: GRILL,
        lines: [
          { itemId: AYRAN, quantity: 3 },
          { itemId: KEBAB, quantity: 1, optionIds: [expect.any(Number), expect.any(Number)] },
        ],
        pointsUsed: 6420,
      },
    ]);
  });

  test(`a basket of three businesses becomes one order: ${language}`, async ({
    page,
    openApp,
    backend,
  }) => {
    const { button, answer, openMenu, addToCart } = meetCustomer(page, backend, texts);
    await openApp({ phone: SILVER_CUSTOMER, language });
    const placed = watchOrders(backend);

    await openMenu(GRILL);
    await addToCart(KEBAB, [0, 3]);
    await openMenu(FISH_GRILL);
    // The cart holds another business at this point, so the app asks before it adds the soup. The
    // answer turns the cart into a basket for several businesses, and the coffee later goes in
    // without a question.
    await addToCart(FISH_SOUP, [], () => answer(copy.mismatchBody, copy.addToMulti));
    await openMenu(CAFE);
    await addToCart(COFFEE);
    await button(copy.multiCart).click();

    await button(copy.chooseAddress).click();
    await page.getByRole('radio').first().click();
    await button(copy.placeOrder).click();
    // There is too little of one business.
    await answer('3,000 IQD', common.ok);
    // The refused attempt must not have stored orders for the two businesses that did reach their
    // minimum.
    expect(placed()).toEqual([]);
    await button(common.oneMore).last().click();

    // Set up only now, so that the refused attempt above cannot use up a trouble meant for the
    // real one.
    const waitForDoubt = await spoilOrders(page, troubles);
    await button(copy.placeOrder).click();
    for (const trouble of troubles) {
      if (trouble === 'unanswered') break;
      await waitForDoubt();
      await answer(words.orderInDoubt, words.close);
      await button(copy.placeOrder).click();
      // Unlike the cart of a single business, the basket is sent by this press; no further
      // confirmation follows.
      await answer(words.orderInDoubt, menus.orderAgainTitle);
    }
    // Its button says the same in every language.
    const direction = language === 'en' ? 'ltr' : 'rtl';
    await expect(page.locator('dialog')).toHaveAttribute('dir', direction);
    await answer(copy.orderCreated, 'OK');

    await expect(page.getByText(copy.oneOrder).first()).toBeVisible();
    // One order for each business, in the order in which they were added. The café has 2 because
    // one more coffee was needed to reach its minimum.
    expect(placed().map(({ businessId, lines }) => [businessId, lines[0]!.quantity])).toEqual([
      [GRILL, 1],
      [FISH_GRILL, 1],
      [CAFE, 2],
    ]);
  });
}

test('an order that the server stores late is told wherever it is seen first', async ({
  page,
  openApp,
  backend,
}) => {
  const { button, answer, openMenu, addToCart } = meetCustomer(page, backend, en);
  await openApp({ phone: SILVER_CUSTOMER });
  await page.clock.install();
  // Resolves with the app's own request at the moment it is cut off, so that the test can deliver
  // it later. Reading orders uses the same address with another method and passes through.
  const sent = new Promise<Request>((resolve) => {
    void page.route(/\/api\/menu\/\d+\/orders$/, (route) => {
      if (route.request().method() !== 'POST') return route.continue();
      resolve(route.request());
      return route.abort('connectionreset');
    });
  });
  await openMenu(GRILL);
  await addToCart(KEBAB, [0, 3]);
  await button(en.menuPage.viewCart).click();
  await button(en.menuPage.placeOrder).click();
  await button(en.menuPage.sendNow).click();
  const request = await sent;
  // Jumps over the time during which the app looks for the order, so that it gives up and asks the
  // customer.
  await page.clock.fastForward(31000);
  await answer(en.menuPage.orderInDoubt, en.user.myOrders);
  await expect(page.getByRole('heading', { name: en.user.myOrders })).toBeVisible();

  const { authorization = '' } = request.headers();
  const headers = { authorization, 'Content-Type': 'application/json' };
  // Sent by the test process and not by the page, so the route above does not catch it. Address,
  // authorization and body are those of the lost request, so for the backend it is the same order
  // arriving late.
  await fetch(request.url(), { method: 'POST', headers, body: request.postData() });
  await page.clock.fastForward(5000);
  await answer('Your order from Dukan Kebab House was placed.', en.common.ok);
  // Once the app has learnt that the order exists, the cart it was made from must be empty, or the
  // customer could order the same again.
  const cart = () => page.evaluate(() => localStorage.getItem('@cart_items'));
  await expect.poll(cart).toContain('"items":[]');
});

function meetCustomer(page: Page, backend: Backend, { menuPage: words, mobileNav }: Texts) {
  /** What covers the screen, the last one above the others. */
  const sheet = page.getByRole('dialog').last();
  const button = (name: string) => page.getByRole('button', { name }).last();
  const tapText = (text: string) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).last().click();
  return {
    button,
    sheet,
    /** Presses a button of the question that the app asks. */
    answer: (question: string, text: string) =>
      page
        .getByRole('dialog')
        .filter({ hasText: question })
        .getByText(text, { exact: true })
        .click(),
    // Starts from the home tab each time, because the business is found by tapping its name there.
    // It works from whatever tab the customer is on, but an open sheet would take the tap.
    async openMenu(businessId: number) {
      await page.getByRole('tab', { name: mobileNav.home }).last().click();
      await tapText(await nameAt(`${businessId}/overview-lite`, 'business'));
    },
    /** Adds an item with some of its choices, counted from the first. */
    async addToCart(itemId: number, choices: number[] = [], confirm?: () => Promise<void>) {
      // The leading digits of an item's id are its business: 1050004 gives 105. That business's
      // menu must already be open.
      const businessId = Math.floor(itemId / 10000);
      await tapText(await nameAt(`${businessId}/items/${itemId}`));
      for (const choice of choices) await sheet.getByRole('radio').nth(choice).click();
      // The menu below it has such buttons too.
      await sheet.getByRole('button', { name: words.addToCart }).last().click();
      // A question about mixing businesses stands between the press and the updated cart, so it
      // has to be answered before the button for the cart can be awaited.
      await confirm?.();
      await expect(sheet.getByRole('button', { name: words.viewCart })).toBeVisible();
      // Every addition ends with the sheet closed, which the next tap on a menu or a tab depends
      // on.
      await closeSheet();
    },
    closeSheet,
  };

  async function closeSheet() {
    // A toast has such a button too.
    await sheet.getByRole('button', { name: words.close }).first().click();
    await expect(sheet).toBeHidden();
  }

  /** What something of a menu is called in the customer's language. */
  async function nameAt(path: string, part?: string) {
    // Asks the backend directly, outside the page. An item is the whole answer, whereas a business
    // is one part of its overview, hence `part`.
    const record = await (await fetch(`${backend.url}/api/menu/${path}`)).json();
    // Uses the language that the app itself has stored, so `ku` reads `name_ku`. The app must
    // therefore be open before a name is looked up.
    const language = await page.evaluate(() => localStorage.getItem('locale'));
    return String((part ? record[part] : record)[`name_${language}`]);
  }
}

/** Gives what waits until the app has looked for such an order for long enough. */
async function spoilOrders(page: Page, troubles: Trouble[]) {
  // A copy, because the list is emptied below while the caller still loops over the original.
  const left = [...troubles];
  const path = /\/api\/menu\/(\d+\/orders|order-groups)$/;
  await page.route(path, async (route) => {
    // Only sending an order uses up a trouble. When none are left, `shift` gives undefined and the
    // request goes through untouched.
    const trouble = route.request().method() === 'POST' ? left.shift() : undefined;
    if (!trouble) return route.continue();
    if (trouble === 'failed') return route.fulfill({ status: 500, json: {} });
    // The backend does its work first, and then the connection is cut, so the order exists
    // although the app sees the same failure as for `lost`.
    if (trouble === 'unanswered') await carryOut(route);
    return route.abort('connectionreset');
  });
  await page.clock.install();
  let unseen = left.length;
  return async () => {
    unseen -= 1;
    // Makes sure that the next request has met its trouble before time jumps. With two troubles,
    // the first call waits for 1 to be left and the second for 0. Jumping too early would pass
    // before the app had begun to wait.
    await expect.poll(() => left.length).toBe(unseen);
    await page.clock.fastForward(31000);
  };
}

/** Gives the orders that have been placed since. */
function watchOrders({ state }: Backend) {
  // Relies on new orders being added at the end and old ones staying, so the count taken now marks
  // where the new ones begin.
  const before = state.orders.length;
  return () => state.orders.slice(before);
}
