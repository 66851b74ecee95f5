import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { Sender } from '@/core/api/sender';

import { addStaffMember } from '../panel/businessPanelApi';
import { findAdded } from './registrationApi';

test('on a line that breaks, nobody else is taken for who is being added', async () => {
  const staff = [{ id: 1, name: 'Azad' }];
  let arrives = false;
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
  arrives = false;
  await expect(add('Berivan')).rejects.toThrow('Network Error');
});
