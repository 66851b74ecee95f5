/*
 * Takes items from a business's menu through the choice sheet into the cart, and checks the line
 * that the device ends up storing. openMenu signs in a newcomer and taps a cart reminder to land
 * on the menu; lineInCart then reads local storage, so price, quantity, variant and label are
 * compared with what was kept and not only with what is drawn. Held or failing answers for an
 * item's record show what the sheet allows before the record is there.
 */
import type { Page } from '@playwright/test';

import { expect, holdAnswers, test } from './app';
import { deviceNotifications, remindOfCart } from './deviceNotifications';
import { NEWCOMER } from './people';
import { standStill } from './standStill';

interface KeptLine {
  price: number;
  qty: number;
  variant_id: number | null;
  label: string;
}

/**
 * Asks for less than the fixture offers, so that a test can wrap it to add a language.
 */
type OpenApp = (start: { phone: string }) => Promise<void>;

async function openMenu(page: Page, openApp: OpenApp, businessId: number) {
  const device = await deviceNotifications(page);
  await openApp({ phone: NEWCOMER });
  await device.tap(remindOfCart(businessId));
}

/** The only line of the cart, as the device keeps it. */
async function lineInCart(page: Page) {
  // Storage may be written after the tap returns, hence the poll. Exactly one line is demanded, so
  // a second one added by mistake fails here too.
  await expect.poll(() => readCart(page)).toHaveLength(1);
  return (await readCart(page))[0]!;
}

const readCart = (page: Page) =>
  page.evaluate(() => {
    // The key is found by a part of it. Nothing stored yet gives an empty list, which lets the
    // poll go on instead of throwing.
    const kept = Object.entries(localStorage).find(([key]) => key.includes('@cart_items'))?.[1];
    return (kept ? (JSON.parse(kept) as { items: KeptLine[] }).items : []) as KeptLine[];
  });

test('a kebab with extras reaches the cart, once its portion and bread are chosen', async ({
  page,
  openApp,
}) => {
  await openMenu(page, openApp, 101);
  await page.getByText('Kebab', { exact: true }).click();
  const add = page.getByRole('button', { name: /^Add to Cart —/ });

  // The button leads to what is missing, one after the other.
  await add.click();
  const problem = page.getByRole('alert').filter({ hasText: 'complete the required options' });
  await expect(problem).toBeInViewport();
  // The sheet scrolls to the problem; a box measured during that would differ from the one after
  // the tap.
  await standStill(page);
  const full = page.getByRole('radio', { name: 'Full' });
  const place = await full.boundingBox();
  await full.click();
  // The next tap meets what stood beside it.
  await expect(problem).toBeHidden();
  expect(await full.boundingBox()).toEqual(place);
  await add.click();
  await expect(problem).toBeInViewport();
  await page.getByRole('radio', { name: 'Tannour bread' }).click();
  await expect(problem).toBeHidden();
  await page.getByRole('checkbox', { name: 'Garlic sauce' }).click();

  await page.getByRole('button', { name: 'Increase quantity' }).click();
  await expect(add).toHaveText(/18,000/);
  // Two quick taps must count as one: the cart holds 2 pieces at 9,000 each, 18,000 together, and
  // not 4.
  await add.dblclick();
  await expect(page.getByRole('button', { name: 'View cart' }).last()).toHaveText(/2 · .*18,000/);
  expect(await lineInCart(page)).toMatchObject({
    price: 9000,
    qty: 2,
    variant_id: null,
    label: 'Full · Tannour bread · Garlic sauce',
  });

  // With another choice it would be another line.
  await page.getByRole('radio', { name: 'Half' }).click();
  await expect(add).toHaveText(/6,000/);
});

test('a dress is chosen before its record is there, and reaches the cart as that variant', async ({
  page,
  openApp,
  backend,
}) => {
  // Held before the menu opens, so that the item's request can't slip through.
  const sendRecord = await holdAnswers(page, '/menu/110/items/*');
  await openMenu(page, openApp, 110);
  await page.getByPlaceholder('Search products...').fill('Shirin summer');
  await page.getByRole('button', { name: 'Choose options: Shirin summer dress' }).click();
  const add = page.getByRole('button', { name: /^Add to Cart —/ });
  await page.getByRole('radio', { name: 'Blue' }).click();
  await expect(add).toBeDisabled();
  const heading = page.getByRole('heading', { name: 'Shirin summer dress' });
  // The sheet itself may still be on its way up.
  const placeInSheet = () =>
    heading.evaluate(
      (element) =>
        element.getBoundingClientRect().y -
        element.closest('[aria-modal]')!.getBoundingClientRect().y,
    );
  // The heading is measured from the top of the sheet, so the sheet's own movement cancels out.
  const place = await placeInSheet();
  sendRecord();
  await expect(add).toBeEnabled();
  // Nothing moves when the rest arrives.
  expect(await placeInSheet()).toBeCloseTo(place, 1);

  // None is left of it in this colour.
  await expect(page.getByRole('radio', { name: 'L', exact: true })).toBeDisabled();
  await page.getByRole('radio', { name: 'M', exact: true }).click();
  await add.click();
  const { variant_id, price, label } = await lineInCart(page);
  // The stored id is looked up among the record's variants, since a right label alone wouldn't
  // show that the right variant is in the cart.
  const reply = await fetch(`${backend.url}/api/menu/110/items/1100001`);
  const { variants } = (await reply.json()) as { variants: { id: number; label: string }[] };
  expect(variants.find(({ id }) => id === variant_id)?.label).toBe('Blue / M');
  expect([price, label]).toEqual([23400, 'Blue / M']);
});

test('every colour that is left can be chosen, by its name in the language', async ({
  page,
  openApp,
}) => {
  await openMenu(page, (start) => openApp({ ...start, language: 'ar' }), 110);
  await page.getByText('فستان صيفي شيرين').first().click();
  await page.getByRole('radio', { name: 'بنفسجي' }).click();
  // Exact, since a name otherwise matches by substring, and a longer size could be found as well.
  const largest = page.getByRole('radio', { name: 'XL', exact: true });
  await largest.click();
  await expect(largest).toBeChecked();

  // Brown doesn't come in this size, which is given up for it.
  await page.getByRole('radio', { name: 'بني' }).click();
  await expect(page.getByRole('radio', { name: 'بني' })).toBeChecked();
  await expect(largest).not.toBeChecked();
  await expect(largest).toBeDisabled();
});

test('a combo whose choices could not be loaded says so, and is put together after a retry', async ({
  page,
  openApp,
  backend,
}) => {
  // One failure only: the first load uses it up, and the retry gets the choices.
  backend.faults.add({ path: '/menu/101/items/*', kind: 'fail', times: 1 });
  await openMenu(page, openApp, 101);
  await page.getByText('Family Grill Feast', { exact: true }).first().click();
  const add = page.getByRole('button', { name: /^Add to Cart —/ });
  await expect(page.getByText('We could not load the choices')).toBeVisible();
  await expect(add).toBeDisabled();
  await page.getByRole('button', { name: 'Retry' }).click();

  // A pick moves on to the next step by itself. The third step can stay without one, so the label
  // below has just two names.
  await page.getByRole('radio', { name: 'Lamb tikka' }).click();
  await expect(page.getByText('Step 2 of 3')).toBeVisible();
  await page.getByRole('radio', { name: 'Hummus' }).click();
  await expect(page.getByText('Step 3 of 3')).toBeVisible();

  // Whoever leaves it there, by the phone's back button in this case, finds it as it was.
  await page.keyboard.press('Escape');
  await expect(add).toBeHidden();
  await page.getByText('Family Grill Feast', { exact: true }).first().click();
  await expect(page.getByText('Step 3 of 3')).toBeVisible();
  await add.click();
  expect(await lineInCart(page)).toMatchObject({ price: 27200, label: 'Lamb tikka · Hummus' });
  // Adding leaves the sheet open and starts the next combo from the beginning.
  await expect(page.getByText('Step 1 of 3')).toBeVisible();
  await expect(add).toBeVisible();
});
