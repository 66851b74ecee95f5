/*
 * Describes the screens where an owner manages menus. The paths are built from one another: the
 * list of businesses, then a business, then a tab, then a button there. Steps that have no fixed
 * wording find their target by id, place or pattern among what is visible.
 */
import type { AppScreen } from './appScreen';
import { OWNER } from '../people';

const BUSINESSES: AppScreen['path'] = [
  'mobileNav.profile',
  'navigation.businessManagement',
  'navigation.sideMenu',
  'dashboard.menuManagementDesc',
];

type Step = AppScreen['path'][number];

/** Presses the card of a business, which has its id on it in every language. */
const menuOf =
  (id: number): Step =>
  (page) =>
    page
      .getByRole('button', { name: `#${id}` })
      .filter({ visible: true })
      .first()
      .click();

/** Presses one of the tabs above the menu. */
const tab =
  (place: number): Step =>
  (page) =>
    page
      .getByRole('radiogroup')
      .filter({ visible: true })
      .first()
      .getByRole('radio')
      .nth(place)
      .click();

/** Presses a button by its place on the screen, such as the first category. */
const pressLike =
  (name: RegExp, place = 0): Step =>
  (page) =>
    page.getByRole('button', { name }).filter({ visible: true }).nth(place).click();

/**
 * These lists copy the steps before them, so a change to `BUSINESSES` reaches the paths built on
 * it.
 */
const GRILL = [...BUSINESSES, menuOf(101)];
const CLOTHES = [...BUSINESSES, menuOf(126)];
/**
 * Tabs count from zero, so `tab(1)` is the second one. The category is known by the picture at the
 * start of its name, which needs no translation.
 */
const DRESSES = [...CLOTHES, tab(1), pressLike(/^👗/)];
/**
 * Matches the word in three languages, then whatever has no colon, then a colon and a space. "Edit
 * item: Dress" fits: "Edit", " item", ": ". The name of the item after it is free.
 */
const EDIT = /^(Edit|تعديل|دەستکاری)[^:]*: /;

/**
 * The portions appear after the last visible switch is pressed. Hovering over the last text box
 * then scrolls it into view.
 */
export const ownerMenu: AppScreen[] = [
  { name: 'owner-menu-businesses', phone: OWNER, path: BUSINESSES },
  { name: 'owner-menu-locked', phone: OWNER, path: [...BUSINESSES, menuOf(102)] },
  { name: 'owner-menu-preview', phone: OWNER, path: GRILL },
  { name: 'owner-menu-clothes', phone: OWNER, path: CLOTHES },
  { name: 'owner-menu-categories', phone: OWNER, path: [...GRILL, tab(1)] },
  { name: 'owner-menu-items', phone: OWNER, path: DRESSES },
  { name: 'owner-menu-hidden', phone: OWNER, path: [...GRILL, tab(2)] },
  { name: 'owner-menu-orders', phone: OWNER, path: [...GRILL, tab(3)] },
  { name: 'owner-menu-settings', phone: OWNER, path: [...GRILL, tab(4)] },
  {
    name: 'owner-menu-settings-changed',
    phone: OWNER,
    path: [...GRILL, tab(4), (page) => page.getByRole('radio', { name: 'USD' }).click()],
  },
  { name: 'owner-menu-new-item', phone: OWNER, path: [...GRILL, tab(1), 'menuManagement.addItem'] },
  {
    name: 'owner-menu-portions',
    phone: OWNER,
    path: [
      ...GRILL,
      tab(1),
      'menuManagement.addItem',
      (page) => page.getByRole('switch').filter({ visible: true }).last().click(),
      (page) => page.getByRole('textbox').filter({ visible: true }).last().hover(),
    ],
  },
  {
    name: 'owner-menu-variants',
    phone: OWNER,
    path: [...DRESSES, pressLike(EDIT), 'menuManagement.showVariants'],
  },
];
