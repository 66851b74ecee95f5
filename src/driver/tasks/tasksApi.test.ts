/*
 * Checks that a tab's list is read both bare and under `data`, without its null entries.
 */
import { answerRequests } from '../../../testing/answerRequests';

import { loadDeliveryTasks } from './tasksApi';

test.each([[[{ id: 5 }]], [{ data: [{ id: 5 }, null] }]])('%j holds one delivery', async (data) => {
  // Only the path of the single orders contains "/orders/"; the groups get a record without a
  // list.
  answerRequests(({ url }) => ({ data: url.includes('/orders/') ? data : {} }));
  await expect(loadDeliveryTasks('active')).resolves.toMatchObject([{ id: '5' }]);
});
