import { readTypedAmount } from './typedAmount';

test.each([
  ['25000', 25000],
  [' 25,000 ', 25000],
  ['1,250,000.5', 1250000.5],
  ['٢٥٬٠٠٠', 25000],
  ['۲۵۰۰', 2500],
  ['٢٫٥', 2.5],
  ['2.5', 2.5],
  ['0', 0],
  ['', null],
])('an owner who types %j means %j', (typed, amount) => {
  expect(readTypedAmount(typed)).toBe(amount);
});

test.each(['2,5', '25,00', '25.000', '1.250.000', '-5', '5 000', '25000 IQD', '1e3', '.', 'NaN'])(
  '%j is no amount',
  (typed) => {
    expect(readTypedAmount(typed)).toBeNaN();
  },
);
