/*
 * Gathers the Arabic texts, one module for each section, into the single dictionary `ar`. Every
 * section is handed to `inParts` as a function under its own name, and that name becomes the first
 * part of a text's key, as in `calendar.am`. A new section therefore needs both an import and an
 * entry here. The tests flatten the result and compare its keys and placeholders with those of the
 * other languages, so a section or a text is normally added to all of them together.
 */
import { inParts } from '../inParts';
import { accounting } from './accounting';
import { addresses } from './addresses';
import { aiAssistant } from './aiAssistant';
import { apiErrors } from './apiErrors';
import { auth } from './auth';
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
import { common } from './common';
import { customTimeRanges } from './customTimeRanges';
import { dashboard } from './dashboard';
import { delivery } from './delivery';
import { errors } from './errors';
import { explore } from './explore';
import { faq } from './faq';
import { favorites } from './favorites';
import { footballChallenge } from './footballChallenge';
import { globalCart } from './globalCart';
import { home } from './home';
import { hotelBooking } from './hotelBooking';
import { hotelDetail } from './hotelDetail';
import { map } from './map';
import { menuItems } from './menuItems';
import { menuManagement } from './menuManagement';
import { menuOrders } from './menuOrders';
import { menuPage } from './menuPage';
import { menus } from './menus';
import { menuSettings } from './menuSettings';
import { mobileNav } from './mobileNav';
import { multiBusiness } from './multiBusiness';
import { myAppointment } from './myAppointment';
import { myOrders } from './myOrders';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { orderFeedback } from './orderFeedback';
import { palvo } from './palvo';
import { profile } from './profile';
import { registerBusinessForm } from './registerBusinessForm';
import { reviews } from './reviews';
import { search } from './search';
import { sidebar } from './sidebar';
import { support } from './support';
import { timeBlocks } from './timeBlocks';
import { timeSettings } from './timeSettings';
import { update } from './update';
import { user } from './user';
import { userPanel } from './userPanel';
import { userSidebar } from './userSidebar';
import { viewMenu } from './viewMenu';
import { wallet } from './wallet';

/**
 * The functions delay reading a section until they are called; the imports themselves still load
 * with this module. `flatten` in the tests walks the result with `Object.entries`, so the sections
 * have to appear there as plain nested objects of texts.
 */
export const ar = inParts({
  common: () => common,
  search: () => search,
  navigation: () => navigation,
  auth: () => auth,
  home: () => home,
  mobileNav: () => mobileNav,
  globalCart: () => globalCart,
  categories: () => categories,
  businesses: () => businesses,
  faq: () => faq,
  business: () => business,
  map: () => map,
  businessPage: () => businessPage,
  viewMenu: () => viewMenu,
  sidebar: () => sidebar,
  reviews: () => reviews,
  user: () => user,
  favorites: () => favorites,
  // The tests expect four order statuses, such as `admin_confirmed`, in this section for Arabic,
  // while Kurdish holds the same four under `myOrders`.
  myAppointment: () => myAppointment,
  userSidebar: () => userSidebar,
  support: () => support,
  userPanel: () => userPanel,
  // `formatDayAndTime` fills `calendar.dayAndTime` with a weekday, day, month and time. Arabic
  // times are written in half days there, so `calendar.am` and `calendar.pm` are needed too.
  calendar: () => calendar,
  categoryPage: () => categoryPage,
  dashboard: () => dashboard,
  // Five texts about new orders are expected here and in Kurdish but not in English; the tests
  // list them in `MENU_MANAGEMENT_ORDERS`.
  menuManagement: () => menuManagement,
  menuSettings: () => menuSettings,
  menuOrders: () => menuOrders,
  timeBlocks: () => timeBlocks,
  update: () => update,
  // The dates code builds keys in this section from English names, for example
  // `monthGrid.weekdaySunday` and `reports.monthMarch`, so those endings must stay English even
  // though their texts are Arabic.
  businessManagement: () => businessManagement,
  registerBusinessForm: () => registerBusinessForm,
  apiErrors: () => apiErrors,
  customTimeRanges: () => customTimeRanges,
  checkoutAddress: () => checkoutAddress,
  menus: () => menus,
  // `menuPage.rejectionReason` is one of the keys that the tests expect to be absent from English.
  menuPage: () => menuPage,
  myOrders: () => myOrders,
  multiBusiness: () => multiBusiness,
  combo: () => combo,
  menuItems: () => menuItems,
  palvo: () => palvo,
  // The tests allow this section to differ from English: five status and rejection keys exist only
  // there, and `selectAddressFirst` only outside it.
  addresses: () => addresses,
  hotelBooking: () => hotelBooking,
  hotelDetail: () => hotelDetail,
  wallet: () => wallet,
  profile: () => profile,
  booking: () => booking,
  notifications: () => notifications,
  delivery: () => delivery,
  errors: () => errors,
  timeSettings: () => timeSettings,
  footballChallenge: () => footballChallenge,
  explore: () => explore,
  aiAssistant: () => aiAssistant,
  orderFeedback: () => orderFeedback,
  accounting: () => accounting,
});
