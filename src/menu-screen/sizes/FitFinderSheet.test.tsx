/*
 * Runs the fit finder and the size guide together on one useSizeFinder, as an item's sheet would.
 * The tests open a sheet by a button, type or press as a customer does, and read the result from
 * the screen. Rerendering with another record shows what the finder keeps and what it drops.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { readMenuItem } from '@/catalogue/items/readMenuItem';
import type { ServerRecord } from '@/core/records/serverRecord';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

import { FitFinderSheet } from './FitFinderSheet';
import { SizeGuideSheet } from './SizeGuideSheet';
import { useSizeFinder } from './useSizeFinder';

const SIZES = ['S', 'M', 'L'];
const useSize = jest.fn();

/**
 * Both sheets get the same finder, so which one is open, and what was entered, is shared between
 * them.
 */
function ItemSheet({ sent }: { sent: ServerRecord }) {
  const item = readMenuItem(sent);
  const finder = useSizeFinder(item, true);
  const sheet = { finder, sizes: SIZES, onBack: jest.fn() };
  return (
    <>
      <Button text="fit finder" onPress={finder.showFitFinder} />
      <Button text="size guide" onPress={finder.showSizeGuide} />
      <FitFinderSheet {...sheet} variants={[]} chosenColor="" onUseSize={useSize} />
      <SizeGuideSheet {...sheet} />
    </>
  );
}

async function openItem(sent: ServerRecord) {
  render(<ItemSheet sent={sent} />, { wrapper: LocaleProvider });
  // Lets the promises that were started on mounting settle before a test touches the screen.
  await act(async () => undefined);
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Counts instead of finding one, because chips of different groups can bear the same name.
 */
const chosen = (name: string) => screen.queryAllByRole('radio', { name, checked: true }).length;

test('a size is recommended for what was typed, and handed over', async () => {
  await openItem({ id: 1, name: 'Mens shirt' });
  press('fit finder');
  // A body and a fit are both called regular.
  expect([chosen('Men'), chosen('Regular')]).toEqual([1, 2]);

  // This is 180 in Arabic-Indic digits, which a customer's keyboard may type; the weight uses
  // Latin ones.
  fireEvent.changeText(screen.getByLabelText('Height (cm)'), '١٨٠');
  fireEvent.changeText(screen.getByLabelText('Weight (kg)'), '85');
  expect(screen.queryByText('Use this size')).toBeNull();
  press('Recommend My Size');
  press('Use this size');
  expect(useSize).toHaveBeenCalledWith('L');
});

test('another item begins anew, with the measures that were typed', async () => {
  await openItem({ id: 1, name: 'Women summer dress' });
  press('fit finder');
  fireEvent.changeText(screen.getByLabelText('Waist (cm)'), '74');
  press('Recommend My Size');

  // The full record of the same item.
  screen.rerender(<ItemSheet sent={{ id: 1, name: 'Women summer dress', variants: [] }} />);
  // The record is a new object, but its id is still 1, so the recommendation stays.
  expect(screen.getByText('Use this size')).toBeTruthy();

  // A new id closes the sheet and drops the result. The name sets wearer and fit afresh, while the
  // typed waist remains, as it belongs to the customer and not to the item.
  screen.rerender(<ItemSheet sent={{ id: 2, name: 'Girls dress' }} />);
  expect(screen.queryByLabelText('Waist (cm)')).toBeNull();
  press('fit finder');
  expect([chosen('Kids'), chosen('Slim')]).toEqual([1, 1]);
  expect(screen.queryByText('Use this size')).toBeNull();
  expect(screen.getByLabelText('Waist (cm)').props.value).toBe('74');
});

test('the size guide follows its switches', async () => {
  await openItem({ id: 1, name: 'Dress' });
  press('size guide');
  expect(screen.getByText('90-98 cm')).toBeTruthy();
  press('in');
  // The same range divided by 2.54: 90 cm gives 35.4 and 98 cm gives 38.6.
  expect(screen.getByText('35.4-38.6 in')).toBeTruthy();
  press('Product Chart');
  press('cm');
  press('Oversized');
  // With 11 cm of ease.
  expect(screen.getByText('101-109 cm')).toBeTruthy();
  press('Kids');
  expect(screen.getByText('15Y')).toBeTruthy();
});
