/*
 * Draws a receipt as an HTML page that opens in a browser without signing in. An owner's request
 * stores the order and the language under a random key and answers with an address holding that
 * key; whoever opens the address has the page drawn from what was stored. The order is described
 * when the page is drawn, not when the link is made. Names, labels and notes are escaped before
 * they enter the page.
 */
import { randomUUID } from 'node:crypto';
import { baghdadTime } from '../../baghdadTime';
import { describeOrder } from '../../orders/describeOrder';
import { ok } from '../../protocol';
import type { Order } from '../../records';
import { keep, type State } from '../../state';
import { withOwnOrder } from './incomingOrders';

/**
 * The locales are the keys of the word table. A new language there also needs its name fields on
 * the described orders, as those are looked up by locale.
 */
type Locale = keyof typeof WORDS;

/** What was asked for, by the secret part of its address. */
const receipts = keep(() => new Map<string, { order: Order; locale: Locale }>());

/** The page needs no token, so its address can't be guessed. */
export const linkReceipt = withOwnOrder((order, { query, headers }, state) => {
  const asked = query.get('locale');
  const locale = asked === 'ar' || asked === 'ku' ? asked : 'en';
  // Each request gets its own key, and nothing here takes old ones out, so earlier links to the
  // same order go on working.
  const key = randomUUID();
  receipts(state).set(key, { order, locale });
  return ok({ url: `http://${headers.host}/receipts/${key}` });
});

export function drawReceipt(state: State, key: string): string | undefined {
  const receipt = receipts(state).get(key);
  // An unknown key gives undefined, which the caller has to handle.
  return receipt && drawPage(describeOrder(receipt.order, state), receipt.locale);
}

const WORDS = {
  en: {
    receipt: 'Receipt',
    notes: 'Notes',
    subtotal: 'Subtotal',
    delivery: 'Delivery',
    points: 'Zez Points',
    total: 'Total',
  },
  ar: {
    receipt: 'وصل',
    notes: 'ملاحظات',
    subtotal: 'المجموع الفرعي',
    delivery: 'التوصيل',
    points: 'نقاط زيز',
    total: 'المجموع',
  },
  ku: {
    receipt: 'پسوولە',
    notes: 'تێبینی',
    subtotal: 'کۆی کاڵاکان',
    delivery: 'گەیاندن',
    points: 'خاڵی زێز',
    total: 'کۆی گشتی',
  },
};

type DescribedOrder = ReturnType<typeof describeOrder>;
type Line = DescribedOrder['items'][number];

function drawPage(order: DescribedOrder, locale: Locale): string {
  const words = WORDS[locale];
  // Thousands are grouped the English way in all languages, as in 12,500 IQD. The rows wrap this
  // in a left-to-right element, or the number and its currency could change places on a
  // right-to-left page.
  const amount = (value: number) => `${value.toLocaleString('en-US')} ${order.currency}`;
  const row = (label: string, value: number) =>
    `<tr><td>${escape(label)}</td><td><bdi dir="ltr">${amount(value)}</bdi></td></tr>`;
  const notes = order.notes
    ? `<p>${words.notes}<br><strong dir="auto">${escape(order.notes)}</strong></p>\n`
    : '';
  // The points are worked out from the other amounts: 20,000 for the items plus 3,000 for delivery
  // with a total of 22,500 leaves 500, shown as -500. At 0 the row is left out.
  const points = order.subtotal + order.delivery_price - order.total;
  const lines = order.items.map((line) => {
    // Falls back from the name in this language to the general name, and then to the item's
    // number.
    const name = line[`name_${locale}`] ?? line.name ?? `#${line.item_id}`;
    return row(
      `${line.effective_quantity} × ${[name, ...portionOf(line, locale)].join(' · ')}`,
      line.total,
    );
  });
  // Here ku becomes ckb, the language tag of Central Kurdish, and both Arabic and Kurdish run from
  // right to left. The time is cut after its minutes.
  return `<!doctype html>
<html lang="${locale === 'ku' ? 'ckb' : locale}" dir="${locale === 'en' ? 'ltr' : 'rtl'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${words.receipt} ${order.order_number}</title>
<style>
  body { font: 16px/1.6 sans-serif; max-width: 22rem; margin: 2rem auto; padding: 0 1rem; }
  table { width: 100%; border-collapse: collapse; }
  td { padding: .3rem 0; border-bottom: 1px dashed #BBB; }
  td:last-child { text-align: end; white-space: nowrap; }
  tr:last-child td { font-weight: bold; border: 0; }
</style>
<h1>${escape(order.business[`name_${locale}`])}</h1>
<p>${words.receipt} <bdi>${order.order_number}</bdi><br><bdi>${baghdadTime(Date.parse(order.created_at), false).slice(0, 16)}</bdi></p>
${notes}<table>${lines.join('')}
${row(words.subtotal, order.subtotal)}${row(words.delivery, order.delivery_price)}${points ? row(words.points, -points) : ''}${row(words.total, order.total)}</table>
</html>`;
}

/** Which of an item's portions it is, as its label and its measures say. */
function portionOf({ variant }: Line, locale: Locale) {
  if (!variant) return [];
  const { label, label_ar, label_ku, options } = variant;
  const name = { en: label, ar: label_ar, ku: label_ku }[locale] ?? label;
  // A value of 500 with the unit ml gives 500 ml; without a unit the value stands alone, with no
  // blank after it.
  const measures = options.map(({ value, unit }) => [value, unit].filter(Boolean).join(' '));
  // The set keeps a measure from being shown twice when the label already says the same, and empty
  // parts are dropped so that no separator stands alone.
  return [...new Set([name, ...measures])].filter(Boolean);
}

const ESCAPED: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * The text is gone through once, so the ampersand of a replacement isn't escaped again, as could
 * happen with one replacement after another. The name hides the global function, which would write
 * percent codes.
 */
const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => ESCAPED[letter] ?? letter);
