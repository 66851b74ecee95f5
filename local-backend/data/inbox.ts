/*
 * Writes the messages that each sample person finds in the inbox at the start. Every exported
 * function hands its short messages to `inbox`, which turns ages in hours into timestamps and adds
 * ids and the read state. All ages count back from the `now` that is passed in, so the messages
 * look equally fresh whenever the backend starts.
 */
import type { InboxRow } from '../records';

const HOUR = 3_600_000;

/**
 * `type` here and `type` inside `data` are separate values and may differ: the message about the
 * shared order is a `customer_order` whose data says `menu_order_group`.
 */
type Message = Pick<InboxRow, 'type' | 'title' | 'body'> & {
  data?: InboxRow['data'];
  /**
   * May be a fraction: 0.1 is 6 minutes and 0.3 is 18 minutes.
   */
  hoursAgo: number;
  /**
   * Left out means unread.
   */
  read?: boolean;
};

/** Messages stay in the language that the phone had when they were sent, so an inbox mixes them. */
export const silverInbox = (now: number) =>
  inbox(now, [
    {
      hoursAgo: 0.1,
      type: 'customer_order',
      title: 'شۆفێرێک بۆ داواکارییەکەت دیاری کرا',
      body: 'کەبابخانەی دوکان داواکاری ژمارە 50226 ئامادە دەکات و شۆفێرەکە بەرەو ئەوێ دەڕوات.',
      data: { type: 'customer_order', order_id: 50226, screen: 'MyOrders' },
    },
    {
      hoursAgo: 0.2,
      type: 'customer_order',
      title: 'داواکاری هاوبەش پەسەندکرا',
      body: 'مارکێتی بەرەکەت و دەرمانخانەی شیفا داواکارییەکەتیان پێگەیشت.',
      data: { type: 'menu_order_group', order_group_id: 771 },
    },
    {
      hoursAgo: 5,
      type: 'marketing',
      title: 'قاوەی بەیانیان بە نیوەی نرخ',
      body: 'تا کاتژمێر 10ی بەیانی لە قاوەی قەڵا. ڕۆژێکی خۆش!',
      data: {
        type: 'marketing_notification',
        screen: 'BusinessDetail',
        business_id: 106,
        campaign_id: 31,
      },
    },
    {
      hoursAgo: 26,
      type: 'tier_upgrade',
      title: 'پیرۆزە، گەیشتیتە ئاستی زیوین',
      body: 'لە ئێستاوە بۆ هەر 1,000 IQD 15 خاڵ وەردەگریت و بەشداری تیروپشکی مانگانە دەکەیت.',
    },
    {
      hoursAgo: 50,
      type: 'customer_order',
      title: 'تم توصيل طلبك',
      body: 'وصل طلبك رقم 49870 من نرجس للتجميل. بالهناء!',
      data: { type: 'customer_order', order_id: 49870 },
      read: true,
    },
    {
      hoursAgo: 51,
      type: 'points_earned',
      title: 'كسبت 570 نقطة',
      body: 'أضيفت النقاط إلى محفظة زيز.',
      read: true,
    },
    {
      hoursAgo: 98,
      type: 'marketing',
      title: 'كل ما يحتاجه البيت',
      body: 'عروض هذا الأسبوع في الماركتات القريبة منك، مع توصيل مجاني.',
      data: {
        type: 'marketing_notification',
        screen: 'CategoryBusinesses',
        category_id: 1,
        category_name: 'ماركت',
        category_slug: 'market',
        campaign_id: 28,
      },
    },
    {
      hoursAgo: 190,
      type: 'referral',
      title: 'Your friend Shilan joined Ziruzi',
      body: 'You get 1,000 points after her first order.',
      read: true,
    },
    {
      hoursAgo: 300,
      type: 'system',
      title: 'Your address was saved',
      body: 'The next order reaches you faster.',
      read: true,
    },
    {
      hoursAgo: 9800,
      type: 'system',
      title: 'Welcome to Ziruzi',
      body: 'Find restaurants, markets and shops near you, and order from all of them in one place.',
      read: true,
    },
  ]);

/**
 * A single unread message, which gets the id 1. Ids start from 1 in every inbox, so they tell
 * messages apart only within one person's inbox.
 */
export const newcomerInbox = (now: number) =>
  inbox(now, [
    {
      hoursAgo: 1,
      type: 'system',
      title: 'Welcome to Ziruzi',
      body: 'Find restaurants, markets and shops near you, and order from all of them in one place.',
    },
  ]);

export const goldInbox = (now: number) =>
  inbox(now, [
    {
      hoursAgo: 20,
      type: 'points_earned',
      title: 'كسبت 440 نقطة',
      body: 'شكراً لطلبك من مسكوف دجلة.',
    },
    {
      hoursAgo: 70,
      type: 'system',
      title: 'أنت في سحب هذا الشهر',
      body: 'يشارك الأعضاء الذهبيون في السحب على هاتف جديد. حظاً سعيداً!',
      read: true,
    },
  ]);

/**
 * The order number appears only in the text here. Without `data` the row gets an empty object, so
 * nothing in it names the order for a program to read.
 */
export const ownerInbox = (now: number) =>
  inbox(now, [
    {
      hoursAgo: 0.1,
      type: 'system',
      title: 'داواکارییەکی نوێ چاوەڕێی تۆیە',
      body: 'داواکاری ژمارە 50234 بۆ کەبابخانەی دوکان.',
    },
    {
      hoursAgo: 40,
      type: 'system',
      title: 'تۆماری لقی عەنکاوە گەیشت',
      body: 'لە ماوەی 48 کاتژمێردا وەڵامت دەدەینەوە.',
      read: true,
    },
  ]);

export const driverInbox = (now: number) =>
  inbox(now, [
    {
      hoursAgo: 0.3,
      type: 'delivery_order',
      title: 'New delivery near you',
      body: 'Order 50225 is waiting at Baraka Market.',
      data: { type: 'delivery_order', order_id: 50225, screen: 'DeliveryDashboard' },
    },
  ]);

/** Takes the messages newest first. */
function inbox(now: number, messages: Message[]): InboxRow[] {
  // Takes `hoursAgo` and `read` out, so that `texts` carries only type, title and body into the
  // row. The messages aren't sorted, and ids count down from the length: of ten messages the first
  // gets 10 and the last 1. A message listed out of order would therefore have an id that
  // contradicts its time.
  return messages.map(({ hoursAgo, read, data = {}, ...texts }, index) => {
    // Also serves as the time of reading, so a read message counts as read the moment it arrived.
    const created_at = new Date(now - hoursAgo * HOUR).toISOString();
    return {
      id: messages.length - index,
      ...texts,
      data,
      read_at: read ? created_at : null,
      created_at,
    };
  });
}
