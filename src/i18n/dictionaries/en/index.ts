/*
 * Gathers the English texts into one object, en, whose parts are looked up by name. Each import
 * brings in one part, and each entry wraps it in a function instead of placing the object
 * directly. inParts turns those functions into getters, so reading en.map calls its function and
 * returns the map texts. The parts in startParts are merged in first, and the rest are listed
 * here. A new part needs both an import and an entry, since an import alone adds nothing to en.
 */
import { inParts } from '../inParts';
import { accounting } from './accounting';
import { addresses } from './addresses';
import { aiAssistant } from './aiAssistant';
import { booking } from './booking';
import { business } from './business';
import { businesses } from './businesses';
import { businessManagement } from './businessManagement';
import { businessPage } from './businessPage';
import { calendar } from './calendar';
import { categories } from './categories';
import { categoryPage } from './categoryPage';
import { checkoutAddress } from './checkoutAddress';
import { combo } from './combo';
import { customTimeRanges } from './customTimeRanges';
import { dashboard } from './dashboard';
import { delivery } from './delivery';
import { explore } from './explore';
import { faq } from './faq';
import { footballChallenge } from './footballChallenge';
import { home } from './home';
import { hotelBooking } from './hotelBooking';
import { hotelDetail } from './hotelDetail';
import { map } from './map';
import { menuItems } from './menuItems';
import { menuManagement } from './menuManagement';
import { menuOrders } from './menuOrders';
import { menuPage } from './menuPage';
import { menuSettings } from './menuSettings';
import { multiBusiness } from './multiBusiness';
import { myAppointment } from './myAppointment';
import { myOrders } from './myOrders';
import { orderFeedback } from './orderFeedback';
import { palvo } from './palvo';
import { profile } from './profile';
import { registerBusinessForm } from './registerBusinessForm';
import { reviews } from './reviews';
import { sidebar } from './sidebar';
import { support } from './support';
import { timeBlocks } from './timeBlocks';
import { timeSettings } from './timeSettings';
import { update } from './update';
import { user } from './user';
import { userPanel } from './userPanel';
import { viewMenu } from './viewMenu';
import { startParts } from './startParts';

/**
 * The spread copies functions, not texts, so building en reads no part. The getters have no setter
 * and cannot be redefined, so assigning to en.faq throws in module code. They are enumerable, so
 * spreading en or taking its Object.entries calls every getter at once and gives up the lookup on
 * demand. The type comes from each function's return type, so a key missing from a part is a
 * compile error where it is used.
 */
export const en = inParts({
  ...startParts,
  // Names from here on must differ from those in startParts: the later key wins in an object
  // literal, so a repeated name would silently replace the spread one.
  myAppointment: () => myAppointment,
  faq: () => faq,
  businesses: () => businesses,
  business: () => business,
  map: () => map,
  businessPage: () => businessPage,
  viewMenu: () => viewMenu,
  categories: () => categories,
  sidebar: () => sidebar,
  reviews: () => reviews,
  user: () => user,
  support: () => support,
  userPanel: () => userPanel,
  calendar: () => calendar,
  categoryPage: () => categoryPage,
  dashboard: () => dashboard,
  menuManagement: () => menuManagement,
  addresses: () => addresses,
  home: () => home,
  menuPage: () => menuPage,
  menuSettings: () => menuSettings,
  menuOrders: () => menuOrders,
  timeBlocks: () => timeBlocks,
  update: () => update,
  businessManagement: () => businessManagement,
  registerBusinessForm: () => registerBusinessForm,
  timeSettings: () => timeSettings,
  customTimeRanges: () => customTimeRanges,
  checkoutAddress: () => checkoutAddress,
  myOrders: () => myOrders,
  multiBusiness: () => multiBusiness,
  combo: () => combo,
  menuItems: () => menuItems,
  palvo: () => palvo,
  hotelBooking: () => hotelBooking,
  hotelDetail: () => hotelDetail,
  profile: () => profile,
  booking: () => booking,
  delivery: () => delivery,
  footballChallenge: () => footballChallenge,
  explore: () => explore,
  aiAssistant: () => aiAssistant,
  orderFeedback: () => orderFeedback,
  accounting: () => accounting,
});
