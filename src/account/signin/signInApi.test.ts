/*
 * Runs registration and password change against faked answers, to show what happens when the
 * outcome of a request is unknown.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { changePassword, registerAccount } from './signInApi';

const login = { phone: '+9647500000009', password: 'ziruzi123' };
const ways = {
  register: () => registerAccount({ ...login, name: 'R', fname: 'K', gender: 0 }),
  changepassword: () => changePassword({ ...login, vcode: '123456' }),
};

// An empty answer to register counts as lost, because `registerAccount` demands a token through
// `holds`.
test.each([
  ['register', refuseConnection],
  ['register', () => ({ data: {} })],
  ['changepassword', refuseConnection],
  ['changepassword', () => ({ status: 500 })],
] as const)('after a lost answer to %s, the password signs in', async (way, answer) => {
  const requests = answerRequests(({ url }) =>
    url.endsWith(way) ? answer() : { data: { token: 'A' } },
  );
  expect(await ways[way]()).toBe('A');
  // The request isn't repeated; one sign-in with the new password follows and supplies the token.
  expect(requests.map(({ url }) => url.split('/').at(-1))).toEqual([way, 'verifypass']);
});

test('what never arrived is sent by the next press', async () => {
  let isDead = true;
  const requests = answerRequests(({ url }) => {
    // A 401 tells `signInWith` that the password isn't known, so the change never took effect and
    // the first press fails. The second press may then send it again.
    if (url.endsWith('verifypass')) return { status: 401 };
    return isDead ? refuseConnection() : { data: { token: 'B' } };
  });
  await expect(ways.changepassword()).rejects.toThrow();
  isDead = false;
  expect(await ways.changepassword()).toBe('B');
  expect(requests.filter(({ url }) => url.endsWith('changepassword'))).toHaveLength(2);
});

// `changePassword` passes no `holds`, so this tokenless answer is not taken for a lost one and no
// sign-in is tried.
test('a changed password without a session says so', async () => {
  answerRequests(() => ({ data: {} }));
  await expect(ways.changepassword()).rejects.toThrow('Password was changed, but login');
});
