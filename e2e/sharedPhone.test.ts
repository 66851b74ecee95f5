/*
 * Tests what happens when two people use one phone one after the other, while answers of the
 * backend get lost or come late. Orders, notes, forms and messages of the first person must not
 * reach the second. `meet` gives the hands for it, pressing things twice, and `findMiddle` tells
 * where to press. `loseOrder` and `holdAnswers` disturb the connection and must be set up before
 * the request they are for. `watchOrders` then reads from the backend what was really placed.
 */
import type { Locator, Page } from '@playwright/test';

import { totalOf } from '../local-backend/orders/describeOrder';
import { partsOf } from '../local-backend/orders/groupParts';
import { grandTotalOf } from '../local-backend/orders/orderGroups';
import type { Backend } from '../local-backend/server';
import { carryOut, expect, holdAnswers, test } from './app';
import { openRoute } from './openRoute';
import { GOLD_CUSTOMER, OWNER, SILVER_CUSTOMER } from './people';
import { openRegistration } from './registrationSteps';
import { standStill } from './standStill';

/**
 * The ids are those that the backend's orders carry as `customerId`, the phones are what people
 * sign in with.
 */
const AVIN = { id: 2, phone: SILVER_CUSTOMER };
const HUSSEIN = { id: 3, phone: GOLD_CUSTOMER };
const GRILL = 'Dukan Kebab House';
const OKRA = 'Okra with rice';
/**
 * Two businesses make one grouped order, which the backend keeps as two orders. The items cost
 * 7000 + 3 × 2000 = 13000.
 */
const BASKET = [
  { businessId: 101, items: [{ item_id: 1010010, name: OKRA, price: 7000, qty: 1 }] },
  { businessId: 106, items: [{ item_id: 1060001, name: 'Turkish coffee', price: 2000, qty: 3 }] },
];

// The chat about an order opens in front of the app, and would take the taps.
test.beforeEach(({ page }) => page.addInitScript(() => void (window.open = () => null)));

test('two people on one phone, who tap twice on everything, get each order once', async ({
  page,
  openApp,
  backend,
}) => {
  const { press, close, say, order, changeTo, add } = meet(page);
  await openApp(AVIN);
  const placed = watchOrders(backend);
  // The route has to be in place before `order` sends anything, or the order would get its answer.
  const giveUp = await loseOrder(page, backend, '/menu/101/orders');
  await add(GRILL, OKRA);
  // The total comes from the review screen and is compared with the backend's own sum at the end.
  const avins = await order();
  await giveUp();
  await say('Did your order arrive?', 'Close');
  await close();

  // The cart stays on the phone. Whoever has it now knows of no doubt.
  await changeTo(HUSSEIN.phone);
  // `loseOrder` made the lists of orders fail, so that the app couldn't learn what became of the
  // order. From here on they can be read again.
  backend.faults.clear();
  await press('Review cart');
  const husseins = await order();
  await expect(page.getByText('Order Placed!')).toBeVisible();
  await close();

  await changeTo(AVIN.phone);
  // Back with her own account and readable lists, the app finds out that the lost order did
  // arrive.
  await say(`Your order from ${GRILL} was placed.`, 'OK');
  // Two entries mean that neither the double taps nor the lost answer led to a second order. The
  // totals must match what was shown to each person.
  expect(placed()).toEqual([
    [AVIN.id, avins],
    [HUSSEIN.id, husseins],
  ]);
});

test('an order on its way answers neither for another shop nor for the next person', async ({
  page,
  openApp,
  backend,
}) => {
  const { press, close, say, order, changeTo, add } = meet(page);
  await openApp(AVIN);
  const placed = watchOrders(backend);
  // The answer is held back until `release` is called, which happens after the phone has changed
  // hands.
  const release = await holdAnswers(page, '/menu/101/orders');
  await add(GRILL, OKRA);
  const avins = await order();
  // The backend has the order although the app still waits. It gets there in its own time, hence
  // the poll.
  await expect.poll(placed).toHaveLength(1);

  // As a tapped message does, which opens another screen above the checkout.
  await openRoute('Main')(page);
  // The cart still holds items of the first shop, so the app asks before it starts a new one.
  await add('Citadel Coffee', 'Honey and gaymar', 'Start a new cart');
  await order();
  await say('Another order of yours is still on its way', 'OK');
  await close();

  // He orders the same as she did, which arrives now. It is neither his order nor his cart.
  await changeTo(HUSSEIN.phone);
  await add(GRILL, OKRA, 'Start a new cart');
  // The wait begins before the release, since an answer that arrives earlier would be missed.
  const answered = page.waitForResponse('**/api/menu/101/orders');
  release();
  await answered;
  // Had the late answer been taken for his, his cart would be gone and there would be nothing to
  // review.
  await press('Place Order');
  await expect(page.getByText('Review your order')).toBeVisible();
  // Her first order is still alone: the one for the coffee shop was turned away, and his was not
  // sent.
  expect(placed()).toEqual([[AVIN.id, avins]]);
});

test('a basket that two people order carries the notes of neither to the other', async ({
  page,
  openApp,
  backend,
}) => {
  const { press, say, changeTo, chooseAddress, totalOf } = meet(page);
  // The script runs before the app's own code whenever the page loads, so the app finds the basket
  // at its start.
  await page.addInitScript((groups) => {
    localStorage.setItem('@multi_business_cart_v1', JSON.stringify({ groups }));
  }, BASKET);
  await openApp(AVIN);
  // The backend can hold orders from the start, so the new ones are counted from here.
  const before = backend.state.orders.length;
  const giveUp = await loseOrder(page, backend, '/menu/order-groups');

  await press('Multi-business cart');
  // Just the first of the two businesses gets a note, which is why her second order below has
  // none.
  await page.getByPlaceholder('Note for this business').first().fill('Ring at the blue gate');
  await chooseAddress();
  const total = await totalOf('Estimated total');
  await press('Place grouped order');
  await giveUp();
  await say('Did your order arrive?', 'Close');
  await press('Back');

  await changeTo(HUSSEIN.phone);
  backend.faults.clear();
  await press('Multi-business cart');
  await chooseAddress();
  // The same total shows that he has the whole basket, although the note is gone.
  expect(await totalOf('Estimated total')).toBe(total);
  await press('Place grouped order');
  await say('Grouped order created', 'OK');
  await expect(page.getByText('One order · 2 restaurants')).toBeVisible();

  const placed = backend.state.orders.slice(before);
  // Two people times two businesses make four orders. A note in the third or fourth would be hers,
  // carried over to him.
  expect(placed.map(({ customerId, notes }) => [customerId, notes])).toEqual([
    [AVIN.id, 'Ring at the blue gate'],
    [AVIN.id, undefined],
    [HUSSEIN.id, undefined],
    [HUSSEIN.id, undefined],
  ]);
  // The last two groups are hers and his, in that order. Their parts are added up again from the
  // backend's state.
  const groups = backend.state.orderGroups.slice(-2).map((group) => partsOf(backend.state, group));
  expect(groups.map(grandTotalOf)).toEqual([total, total]);
});

test('the next owner hears nothing of what the former one was saving', async ({
  page,
  openApp,
  backend,
}) => {
  const { changeTo } = meet(page);
  const openForm = async () => {
    await openRegistration()(page);
    return page.getByLabel('Business name *');
  };
  await openApp(AVIN);
  // The fault makes the saving fail, and the hold below delays that answer. Together they bring a
  // refusal that arrives when somebody else has the phone.
  backend.faults.add({ path: '/panel/business/add', kind: 'fail' });
  const release = await holdAnswers(page, '/panel/business/add');
  await (await openForm()).fill('Avin Sweets');
  await page.getByLabel('Phone number *').fill('07500000002');
  await page.getByLabel('Business description *').fill('Baklava');
  await page.getByRole('button', { name: 'Next step' }).click();
  // She leaves the form while it is still being saved.
  await openRoute('Main')(page);

  await changeTo(HUSSEIN.phone);
  const name = await openForm();
  await name.fill('Hussein Sweets');
  const refused = page.waitForResponse('**/panel/business/add');
  release();
  await refused;
  // A count of zero would be true at once, before the app has dealt with the refusal. The page
  // must come to rest first.
  await standStill(page);
  await page.getByLabel('Phone number *').fill('07500000003');
  await expect(page.getByText('There was an error')).toHaveCount(0);
  // What he typed must have outlived both the late refusal and the next field he filled.
  await expect(name).toHaveValue('Hussein Sweets');
});

test('nobody else hears that an order was not confirmed', async ({ page, openApp, backend }) => {
  const { changeTo } = meet(page);
  await openApp({ phone: OWNER });
  // The star stands for the order's id. The fault and the hold need the same path to meet in one
  // request.
  const path = '/panel/business/menu/orders/*';
  backend.faults.add({ path, method: 'PUT', kind: 'fail' });
  const release = await holdAnswers(page, path);
  await openRoute('BusinessManagement', { screen: 'MenuOrders' })(page);
  await page.getByRole('button', { name: 'Confirm Order' }).first().click();
  await openRoute('Main')(page);

  await changeTo(HUSSEIN.phone);
  // Confirming is a PUT, and the method is enough to tell its answer from those of lists being
  // read.
  const refused = page.waitForResponse((response) => response.request().method() === 'PUT');
  release();
  await refused;
  await standStill(page);
  await expect(page.getByText('Error updating order')).toHaveCount(0);
});

/** Everything is pressed twice, as fast as a finger can. */
function meet(page: Page) {
  async function tapTwice(target: Locator) {
    // The place is looked up once for both taps. The second one hits whatever lies there by then,
    // as a finger's would.
    const { x, y } = await findMiddle(target);
    await page.mouse.click(x, y);
    // `clickCount: 2` makes the browser treat this as the second half of a double click, not as a
    // new single one.
    await page.mouse.down({ clickCount: 2 });
    await page.mouse.up({ clickCount: 2 });
  }
  // Of several visible buttons with this name, the last in the page is taken. `place` narrows the
  // search where another part of the page has such a button too.
  const press = (name: string, place: Page | Locator = page) =>
    tapTwice(place.getByRole('button', { name }).filter({ visible: true }).last());
  const pressText = (text: string) =>
    tapTwice(page.getByText(text, { exact: true }).filter({ visible: true }).last());
  // Inside `meet` this hides the imported `totalOf`, which takes an order and is the one
  // `watchOrders` uses. Here the number is read from the element around the label: from "Total
  // 7,000" the non-digits are dropped and 7000 is left. A digit in the label would end up in the
  // number.
  async function totalOf(label: string) {
    const amount = page.getByText(label, { exact: true }).last().locator('..');
    return Number((await amount.innerText()).replace(/\D/g, ''));
  }
  return {
    press,
    // A toast has such a button too.
    close: () => tapTwice(page.getByRole('dialog').getByRole('button', { name: 'Close' }).first()),
    // Looks for the answer only in the dialog that shows the question, so another open dialog
    // can't take the taps.
    say: (question: string, answer: string) =>
      tapTwice(
        page
          .getByRole('dialog')
          .filter({ hasText: question })
          .getByRole('button', { name: answer }),
      ),

    // Goes from the home tab through the business to the item and ends in the cart. `answer` is
    // needed when the cart holds items of another shop, because the app then asks a question
    // first.
    async add(business: string, item: string, answer?: string) {
      await tapTwice(page.getByRole('tab', { name: 'Home' }).last());
      await pressText(business);
      await pressText(item);
      // The menu below it has such buttons too.
      const sheet = page.getByRole('dialog');
      await press('Add to Cart', sheet);
      if (answer) await press(answer);
      await press('View cart', sheet);
    },

    /** Gives the total that was shown. */
    async order(answerQuestion?: () => Promise<void>) {
      await press('Place Order');
      await answerQuestion?.();
      await expect(page.getByText('Review your order')).toBeVisible();
      // The total is read before sending, as the review may be gone afterwards.
      const total = await totalOf('Total');
      await press('Send now');
      return total;
    },

    totalOf,

    async chooseAddress() {
      await press('Choose an address');
      await tapTwice(page.getByRole('dialog').getByRole('radio').first());
    },

    async changeTo(phone: string) {
      const logout = page.getByRole('button', { name: 'Logout' });
      // What the app has just said can still cover the tabs.
      await expect(async () => {
        // The whole attempt is repeated until the logout button shows. Its short timeout lets a
        // tap that hit a message be tried again soon.
        await tapTwice(page.getByRole('tab', { name: 'Profile' }).last());
        await expect(logout).toBeVisible({ timeout: 2000 });
      }).toPass();
      await press('Logout');
      await tapTwice(page.getByRole('dialog').getByRole('button', { name: 'Logout' }));
      await page.getByLabel('Phone Number', { exact: true }).fill(phone);
      await page.keyboard.press('Enter');
      await page.getByLabel('Password', { exact: true }).fill('ziruzi123');
      await page.keyboard.press('Enter');
      // The logout button comes back when the new person is signed in, so whatever follows runs
      // under their name.
      await expect(logout).toBeVisible();
    },
  };
}

/**
 * The middle of something, once it stands still and can be pressed. It is looked for each time: a sheet
 * can bring a newer one of that name.
 */
async function findMiddle(target: Locator) {
  // No real middle is negative here, so the first measurement can't pass for a repeated one.
  let last = { x: -1, y: -1 };
  // Still means that two measurements in a row agree. With (200, 300), (200, 280) and (200, 280),
  // the third is the first to give true.
  const isStill = async () => {
    const before = last;
    last = await target.evaluate((element) => {
      element.scrollIntoView({ block: 'center' });
      const { x, y, width, height } = element.getBoundingClientRect();
      const middle = { x: x + width / 2, y: y + height / 2 };
      // The topmost element at the middle must be the target or lie within it. If something covers
      // it, or the point is outside the window, this is false.
      const isFree = element.contains(document.elementFromPoint(middle.x, middle.y));
      // A button also counts as off when an element around it is disabled.
      const isOff = element.closest(':disabled, [aria-disabled=true]');
      return isFree && !isOff ? middle : { x: -1, y: -1 };
    });
    // Two failed measurements agree as well, at -1, so the sign has to be checked too.
    return last.x >= 0 && last.x === before.x && last.y === before.y;
  };
  // The pause between measurements gives an animation time to move the target, or a moving one
  // could look still.
  await expect.poll(isStill, { intervals: [50] }).toBe(true);
  return last;
}

/**
 * The next order arrives, but its answer doesn't, nor any list of orders. Gives what waits for it and
 * lets the time pass in which the app looks for it.
 */
async function loseOrder(page: Page, backend: Backend, path: string) {
  // The page's clock is replaced so that the waiting time can be skipped below instead of sat
  // through.
  await page.clock.install();
  let isNext = true;
  const arrived = new Promise<void>((resolve) => {
    void page.route(`**/api${path}`, async (route) => {
      // Other requests to this path, and later orders, go on to the next handler. The flag is
      // cleared before anything is awaited, so a second order can't slip in here.
      if (!isNext || route.request().method() !== 'POST') return route.fallback();
      isNext = false;
      // The lists have to fail before the order is carried out, or the app could find the order in
      // them and have no doubt.
      for (const list of ['/user/menu-orders', '/menu/order-groups']) {
        backend.faults.add({ method: 'GET', path: list, kind: 'fail' });
      }
      // The backend does its part first, and the connection breaks after that. To the app, this
      // looks the same as an order that never arrived.
      await carryOut(route);
      await route.abort('connectionreset');
      resolve();
    });
  });
  return async () => {
    // Time may move on only after the answer was lost, or the app would have nothing to look for
    // yet.
    await arrived;
    await page.clock.fastForward(31_000);
  };
}

/** Gives whose orders have been placed since, and what they cost. */
function watchOrders({ state }: Backend) {
  // The count is taken when `watchOrders` is called, so the call belongs before the first order.
  // The function it returns reads the state anew, which lets it be polled.
  const before = state.orders.length;
  return () => state.orders.slice(before).map((order) => [order.customerId, totalOf(order)]);
}
