import { account } from './account';
import { addresses } from './addresses';
import { assistant } from './assistant';
import { business } from './business';
import { cart } from './cart';
import { directory } from './directory';
import { driver } from './driver';
import { explore } from './explore';
import { firstTab } from './firstTab';
import { football } from './football';
import { menu } from './menu';
import { orders } from './orders';
import { ownerMenu } from './ownerMenu';
import { ownerOrders } from './ownerOrders';
import { ownerPanel } from './ownerPanel';
import { registration } from './registration';
import { signIn } from './signIn';

/** The screens that are looked at and listened to in each language; each area has its own file. */
export const SCREENS = [
  ...firstTab,
  ...directory,
  ...business,
  ...explore,
  ...menu,
  ...cart,
  ...orders,
  ...signIn,
  ...account,
  ...addresses,
  ...registration,
  ...ownerPanel,
  ...ownerOrders,
  ...ownerMenu,
  ...driver,
  ...assistant,
  ...football,
];
