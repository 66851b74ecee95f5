import type { NavigatorScreenParams } from '@react-navigation/native';

import type { BusinessCategory } from '@/core/records/business';
import type { City } from '@/core/records/city';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { TravelEstimate } from '@/core/records/travelEstimate';

interface FromDirectory {
  /** The user was looking at the whole directory, and back leads there again. */
  fromDirectory?: boolean;
  /** The cities that they were looking at; none for all. */
  cities?: readonly City[];
}

export type TabParams = {
  MenusTab: undefined;
  HomeTab: undefined;
  BusinessesTab: ({ categoryId?: Id | null; search?: string } & FromDirectory) | undefined;
  /** The order to follow on the map. */
  ExploreTab:
    | {
        selectedOrderId?: Id;
        orderId?: Id;
        order_id?: Id;
        fromNotification?: boolean;
        notificationType?: string;
      }
    | undefined;
  UserTab: undefined;
};

export type TabName = keyof TabParams;

export type AuthParams = { Login: undefined };

/** The owner panel, a drawer of screens. */
export type PanelParams = {
  Dashboard: undefined;
  /** Without a business, the registration of a new one. */
  NewBusiness: { businessId?: Id; editMode?: boolean } | undefined;
  AllBusinesses: undefined;
  Reviews: undefined;
  PostsStories: undefined;
  MenuManagement: { businessId?: Id; business_id?: Id } | undefined;
  MenuOrders: { businessId?: Id; focusPending?: boolean } | undefined;
  BusinessAccounting: undefined;
  HotelManagement: undefined;
};

/** The routes of the root stack, and what their screens are told. */
export type RootParams = {
  Main: NavigatorScreenParams<TabParams> | undefined;
  /** Where somebody was who has to sign in for it, and goes on as soon as they have. */
  Auth: { returnToRoute?: RouteName; returnToParams?: ServerRecord } | undefined;
  BusinessDetail: { id: Id; exploreDistanceInfo?: TravelEstimate; fromNotification?: string };
  Bookmarks: undefined;
  UserFollowings: undefined;
  BusinessManagement: NavigatorScreenParams<PanelParams> | undefined;
  Profile: undefined;
  Categories: { categorySlug: string; categoryName?: string } & FromDirectory;
  FAQ: undefined;
  Menus: undefined;
  CategoryBusinesses: {
    /** One id, or several joined by commas. */
    categoryId?: Id;
    categoryName?: string;
    categorySlug?: string;
    category?: BusinessCategory;
    selectedCity?: City;
    fromNotification?: string;
  };
  Wallet: undefined;
  FootballChallenge: undefined;
  Notifications: undefined;
  BusinessMenu: {
    businessId: Id;
    openCart?: boolean;
    returnOnCartClose?: boolean;
    fromGlobalCart?: boolean;
    fromAssistant?: boolean;
    fromNotification?: string;
    returnToRoute?: string;
    returnToParams?: ServerRecord;
    /** The customer has just said so, on the way here. */
    isOver21?: boolean;
    initialItemId?: Id;
    aiInitialItemId?: Id;
    aiDeepLinkToken?: string;
    /** What is known of the item before its own record is there. */
    initialItem?: ServerRecord;
  };
  Addresses: undefined;
  CheckoutAddress: undefined;
  MultiBusinessCheckout: undefined;
  MyOrders: undefined;
  DeliveryDashboard: { orderId?: Id } | undefined;
  AIAssistant: undefined;
};

export type RouteName = keyof RootParams;

declare global {
  // `useNavigation` knows the routes through this name.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootParams {}
  }
}
