/**
 * All that the app keeps on the device, by whose it is, which decides what becomes of it. The stores
 * take no other names. A star stands for the rest of a name.
 */
export const KEPT = {
  /** The phone's own. It tells of nobody, and stays. */
  phone: [
    'hasLaunched',
    'locale',
    'language',
    'ZIRUZI_MENUS_SELECTED_CITY',
    'ZIRUZI_MENUS_CITY_MANUAL',
    'home_categories_v2_*',
    'kept_answers',
    'push_token',
    'followed_notification_taps',
    '@ziruzi_cart_reminder_asked',
  ],
  /** What is left to do for whoever has signed out. Each goes by itself once that is done. */
  duties: ['former_messages', 'deleted_user'],
  /** Goes whenever somebody signs out. */
  session: [
    'sent_code',
    'checkout:selectedAddress',
    'ZIRUZI_LAST_MENU_ORDER_ADDRESS',
    '@ziruzi_cart_reminder_notification_id',
    'driver_bg_location_active',
    'driver_bg_location_queue',
  ],
  /** Stays for whoever signs in next, and goes when its owner deletes their account. */
  handedOn: [
    '@cart_items',
    '@multi_business_cart_v1',
    'favorites',
    'zez_last_tier',
    'menu_copy_times',
    'ZIRUZI_MENU_OVERVIEW_V2:*',
    'ziruzi-order-feedback-later-*',
    'football_draw_reveal_seen_*',
    'football_final_draw_reveal_seen_*',
    'deleted_accounts',
  ],
  /**
   * Waits until the same person signs in again, and goes with their account. The name ends with their
   * key; where one entry serves all, what is somebody's stands in it under their key and a slash.
   */
  person: ['@menu_order_attempt:*', 'drafts'],
} as const;

export type Belonging = keyof typeof KEPT;

type Filled<Name> = Name extends `${infer Start}*` ? `${Start}${string}` : Name;

/** The name of something that is kept on the device. */
export type KeptName = Filled<(typeof KEPT)[Belonging][number]>;

/** Secrets aren't in the list above, since another store keeps them: the session's, until its sign-out. */
export type SecretName = 'token';
