import { formatNumber, groupThousands } from './numbers';

interface CurrencyRow {
  /** An amount's digits with the sign of the currency. */
  write: (digits: string) => string;
  /** Whether parts of it are paid. An amount then has two decimals or none: $12.50, $12. */
  hasCents: boolean;
  /** What one of it is worth to somebody who pays with points. A point pays one dinar. */
  dinars: number;
}

/**
 * The currencies that a menu can have. A new one is a row here: what reads, writes, converts and
 * offers currencies follows from this table.
 */
export const CURRENCIES = {
  IQD: { write: (digits) => `${digits} IQD`, hasCents: false, dinars: 1 },
  USD: { write: (digits) => `$${digits}`, hasCents: true, dinars: 1500 },
} satisfies Record<string, CurrencyRow>;

export type Currency = keyof typeof CURRENCIES;

export const CURRENCY_CODES = Object.keys(CURRENCIES) as Currency[];

/** Whatever isn't one of them counts as dinars. */
export function normalizeCurrency(currency: unknown): Currency {
  const code = String(currency).trim().toUpperCase();
  return Object.hasOwn(CURRENCIES, code) ? (code as Currency) : 'IQD';
}

/** Nothing where the server gave no amount, or none that can be read. */
type Amount = number | null | undefined;

const UNREADABLE = '-';

/** Such as "1,500 IQD" or "$12.50". */
export const formatMoney = (amount: Amount, currency: Currency) =>
  write(amount, currency, formatNumber);

/** The same where there is no room or no need for parts of a dinar. */
export const formatWholeMoney = (amount: Amount, currency: Currency) =>
  write(amount, currency, (value) => formatNumber(value, 0));

/** As accounts have it, with the code behind and two decimals or none: "-750 USD", "1,000.50 IQD". */
export const formatAccountMoney = (amount: Amount, currency: Currency) =>
  isReadable(amount) ? `${formatCents(amount)} ${currency}` : UNREADABLE;

/** An amount within a text: whole where the line has to break, and in its own direction. */
export const asAmount = (amount: string) => `\u200e${amount.replaceAll(' ', '\u00a0')}`;

function write(amount: Amount, currency: Currency, formatWithoutCents: (value: number) => string) {
  if (!isReadable(amount)) return UNREADABLE;
  const row: CurrencyRow = CURRENCIES[currency];
  return row.write(row.hasCents ? formatCents(amount) : formatWithoutCents(amount));
}

const isReadable = (amount: Amount): amount is number => Number.isFinite(amount);

function formatCents(amount: number) {
  // Sums such as 114.99999999999999 are whole.
  const isWhole = Number.isInteger(Number(amount.toFixed(4)));
  return groupThousands(amount.toFixed(isWhole ? 0 : 2));
}
