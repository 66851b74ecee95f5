/*
 * Checks what becomes of an addition when the line or the server fails around it. Simulated
 * answers draw on lists that the tests change on the way. Each addition first calls findAdded,
 * whose result lets the sending code ask whether the entry has arrived after all.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { NotSent } from '@/core/api/failureReason';
import { Sender } from '@/core/api/sender';

import { addService, addStaffMember } from '../panel/businessPanelApi';
import { findAdded, findStored, loadBusiness } from './registrationApi';

test('on a line that breaks, nobody else is taken for who is being added', async () => {
  const staff = [{ id: 1, name: 'Azad' }];
  let arrives = false;
  // An addition is refused even when its row was stored, so only a look at the list can tell the
  // two cases apart.
  answerRequests(({ url, body }) => {
    if (!url.endsWith('/staff/add')) return { data: { id: 7, staff } };
    if (arrives) staff.push({ id: staff.length + 1, ...(body as { name: string }) });
    return refuseConnection();
  });
  const add = async (name: string) =>
    addStaffMember(
      new Sender(),
      { name },
      await findAdded(7, 'staff', (member) => member.name === name),
    );
  await expect(add('Berivan')).rejects.toThrow('Network Error');
  arrives = true;
  await add('Chnar');
  // Chnar is in the list by now. Berivan still isn't, so adding her must fail again and not
  // succeed because of Chnar's row.
  arrives = false;
  await expect(add('Berivan')).rejects.toThrow('Network Error');
});

test('a service that the server has stored before it broke is not sent again by the next press', async () => {
  const prices: object[] = [];
  let isBroken = false;
  const requests = answerRequests(({ url, body }) => {
    if (url.endsWith('/service/add')) {
      prices.push({ id: 1, ...(body as object) });
      isBroken = true;
    }
    // Once the service is stored, the lookup gets a 500 as well, so the first press can't learn
    // that it succeeded.
    return isBroken ? { status: 500 } : { data: { id: 7, prices } };
  });
  const service_name = 'Hemming';
  // Each press has a Sender of its own and asks for the list anew.
  const add = async () =>
    addService(
      new Sender(),
      { service_name },
      await findAdded(7, 'prices', ({ name }) => name.en === service_name),
    );
  await expect(add()).rejects.toThrow('500');
  isBroken = false;
  await add();
  expect(requests.filter(({ url }) => url.endsWith('/service/add'))).toHaveLength(1);
});

test('on a line that is dead from the start, an edited entry has surely failed', async () => {
  answerRequests(refuseConnection);
  await expect(loadBusiness(7)).rejects.toBeInstanceOf(NotSent);
  // The id 2 is not in the list, which counts as not sent, just like a failed loading.
  expect(() => findStored([{ id: 1 }], 2)).toThrow(NotSent);
});
