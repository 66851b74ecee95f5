/*
 * Drives the reminder lifecycle with a fake device and compares both the outcomes and the order of
 * the calls. The fake writes its calls into one list, and its app state is a field that a test can
 * change. A fresh lifecycle doesn't know whether a reminder is waiting, so its first step cancels
 * even while the app is in front.
 */
import { createCartReminderLifecycle } from './cartReminderLifecycle';

const lines = [{ item_id: 1, qty: 2 }];

function start(scheduling: () => Promise<boolean> = async () => true) {
  const steps: string[] = [];
  const device = { state: 'active' };
  const lifecycle = createCartReminderLifecycle({
    cancelScheduled: async () => steps.push('cancel'),
    scheduleForBusiness: async ({ businessId }) => {
      steps.push(`schedule ${businessId}`);
      return scheduling();
    },
    getAppState: () => device.state,
  });
  return { steps, device, ...lifecycle };
}

test('reminds of a cart that is left, until the customer returns', async () => {
  const { steps, sync, reconcile } = start();
  expect(await sync(lines, '12')).toBe('cancelled');
  expect(await reconcile('inactive')).toBe('deferred');
  expect(await reconcile('background')).toBe('scheduled');
  expect(await reconcile('background')).toBe('unchanged');
  expect(await reconcile('active')).toBe('cancelled');
  // The first cancel comes from the sync, the second stands right before the scheduling, and the
  // last answers the return. 'inactive' and the second 'background' touch nothing.
  expect(steps).toEqual(['cancel', 'cancel', 'schedule 12', 'cancel']);
});

test('a change of the cart while the app is away begins the wait anew, an empty one ends it', async () => {
  const { steps, device, sync } = start();
  device.state = 'background';
  expect(await sync(lines, '12')).toBe('scheduled');
  // A label isn't in the fingerprint, which holds the business, item ids and quantities, so this
  // still equals the scheduled cart.
  expect(await sync([{ ...lines[0]!, label: 'Large' }], '12')).toBe('unchanged');
  expect(await sync([{ item_id: 1, qty: 3 }], '12')).toBe('scheduled');
  expect(await sync([], null)).toBe('cancelled');
  expect(steps).toEqual(['cancel', 'schedule 12', 'cancel', 'schedule 12', 'cancel']);
});

test('takes one step at a time, and goes on after one that fails', async () => {
  let fail = (_error: Error) => {};
  const { steps, sync, reconcile, cancel } = start(
    () => new Promise((_, reject) => (fail = reject)),
  );
  await sync(lines, '12');
  const scheduling = reconcile('background');
  const cancelling = cancel();
  // Lets all waiting promise callbacks run. The cancel is still held back by the unfinished
  // scheduling, so no fourth step appears.
  await new Promise(setImmediate);
  expect(steps).toEqual(['cancel', 'cancel', 'schedule 12']);
  fail(new Error('no notifications'));
  await expect(scheduling).rejects.toThrow('no notifications');
  expect(await cancelling).toBe('cancelled');
});

test('tries again at the next leave when nothing could be scheduled', async () => {
  const { sync, reconcile } = start(async () => false);
  await sync(lines, '12');
  expect(await reconcile('background')).toBe('not_scheduled');
  // After a failed attempt `scheduled` stays null, so the same cart doesn't count as unchanged.
  expect(await reconcile('background')).toBe('not_scheduled');
});
