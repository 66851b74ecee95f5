/*
 * Checks how findNewAddress picks the saved address from the reply and the lists before and after,
 * either of which may be unknown.
 */
import { findNewAddress } from './useNewAddress';

const [home, work, other] = [{ id: 1 }, { id: 2 }, { id: 3 }];

// The reply's '2' has to match the listed 2, so ids are compared as text.
test.each([
  ['the listed one that the reply names', { data: { id: '2' } }, [home], [home, work], work],
  ['the listed one that is new', {}, [home], [home, work], work],
  ['the only one', null, undefined, [work], work],
  ["the reply's own, where the list can't be loaded", { address: work }, [home], undefined, work],
  ['none, where two are new', {}, [home], [home, work, other], undefined],
  ['none, where nothing tells', {}, undefined, [home, work], undefined],
])('takes for the saved address %s', (_, reply, before, after, found) =>
  expect(findNewAddress(reply, before, after)?.id).toBe(found?.id),
);
