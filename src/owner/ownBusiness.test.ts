/*
 * Checks how a server's record becomes a business with one `state` and three independent flags,
 * and in which wrappings a reply may carry businesses.
 */
import { readOwnBusiness, readOwnBusinesses, readSingleBusiness } from './ownBusiness';

// In the first row `accept: 0` leaves it undecided, so it's pending and rejected at once; in the
// second the written reason rules out pending. In the fifth the empty `approval_status` gives way
// to `admin_status`, trimmed and in lower case.
test.each([
  [{ end: 1, accept: 0, approval_status: 'rejected' }, 'rejected', 'pending rejected'],
  [{ end: '1', accept: null, rejection_reason: 'No licence' }, 'rejected', 'rejected'],
  [{ end: 1, accept: 1, status: 'active', approval_status: 'approved' }, 'approved', 'active'],
  [{ end: 1, accept: 1, status: 'inactive' }, 'inactive', ''],
  [{ end: 1, approval_status: '', admin_status: ' Pending ' }, 'waiting', 'pending'],
  [{ end: 0, accept: '1', status: 'active' }, 'waiting', 'active'],
])('%j is shown as %s and counts as %s', (record, state, counts) => {
  const business = readOwnBusiness(record);
  // Joins the names of the flags that are set, in the order of this array.
  const is = (['active', 'pending', 'rejected'] as const).filter((name) => business[`is_${name}`]);
  expect([business.state, is.join(' ')]).toEqual([state, counts]);
});

test('businesses are found in a list, in a wrapped one, and alone', () => {
  const one = { business_id: 7, name: 'Dukan', name_translations: { ckb: 'دوکان' } };
  // The `null` beside the business must be dropped, as the match also demands a length of one.
  for (const reply of [[null, one], { data: [one] }, { data: { items: [one] } }, one]) {
    expect(readOwnBusinesses(reply)).toMatchObject([{ id: 7, name: { ar: 'Dukan', ku: 'دوکان' } }]);
  }
  for (const reply of [null, {}, { data: null }, { data: [] }]) {
    expect(readOwnBusinesses(reply)).toEqual([]);
    expect(readSingleBusiness(reply)).toBeNull();
  }
});
