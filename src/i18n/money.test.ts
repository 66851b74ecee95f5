/*
 * Checks how amounts are written in each currency, and how a currency is recognised. Each row of
 * the table goes through three formatters.
 */
import { formatAccountMoney, formatMoney, formatWholeMoney, normalizeCurrency } from './money';

// The three texts of a row stand in the order of the formatters below. Dollars have cents, so
// their first two texts agree. In accounts 0.004 isn't whole at four decimals, so it gets two:
// "0.00 IQD".
test.each([
  [1500, 'IQD', '1,500 IQD', '1,500 IQD', '1,500 IQD'],
  [874.1251, 'IQD', '874.125 IQD', '874 IQD', '874.13 IQD'],
  [-1234567.891, 'IQD', '-1,234,567.891 IQD', '-1,234,568 IQD', '-1,234,567.89 IQD'],
  [0.004, 'IQD', '0.004 IQD', '0 IQD', '0.00 IQD'],
  [0, 'USD', '$0', '$0', '0 USD'],
  [2.5, 'USD', '$2.50', '$2.50', '2.50 USD'],
  [35.577, 'USD', '$35.58', '$35.58', '35.58 USD'],
  [1.15 * 1000, 'USD', '$1,150', '$1,150', '1,150 USD'],
  [undefined, 'USD', '-', '-', '-'],
  [null, 'IQD', '-', '-', '-'],
  [NaN, 'USD', '-', '-', '-'],
] as const)(
  'writes %p in %s as %s, without parts as %s, in accounts as %s',
  (amount, currency, ...written) =>
    expect(
      [formatMoney, formatWholeMoney, formatAccountMoney].map((format) => format(amount, currency)),
    ).toEqual(written),
);

// The first entry is trimmed and put in capitals to match USD. The fill count must equal the
// number of the other entries.
test('whatever names no currency of the table counts as dinars', () => {
  const sent = [' usd ', 'IQD', 'EUR', 'toString', '', null, undefined, {}];
  expect(sent.map(normalizeCurrency)).toEqual(['USD', ...Array(7).fill('IQD')]);
});
