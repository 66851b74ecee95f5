/*
 * Answers requests about a person's account, sessions and devices from the state in memory.
 * Sessions lead from a token to a person's id, and devices from a token to a person's id and
 * language, so whatever removes a person has to clear both.
 */
import { openRegistrationOf } from '../directory/businesses';
import { type Handler, ok, refuseFields, type SignedInHandler, tokenOf } from '../protocol';

export const readSettings: Handler = () =>
  ok({ data: { site_name: 'Ziruzi', currency: 'IQD', languages: ['en', 'ar', 'ckb'] } });

/**
 * The status is added only if the open registration has a rejection; otherwise the spread adds no
 * field at all.
 */
export const readAccount: SignedInHandler = ({ person }, state) =>
  ok({
    id: person.id,
    phone: person.phone,
    name: person.name,
    fname: person.fname,
    gender: person.gender,
    info: { avatar: person.avatar },
    created_at: person.createdAt,
    ...(openRegistrationOf(person, state)?.registration?.rejection !== undefined && {
      status: { business_registration: 'rejected' },
    }),
  });

export const deleteAccount: SignedInHandler = ({ person }, state) => {
  state.people = state.people.filter(({ id }) => id !== person.id);
  for (const [token, personId] of state.sessions) {
    if (personId === person.id) state.sessions.delete(token);
  }
  for (const [token, { personId }] of state.devices) {
    if (personId === person.id) state.devices.delete(token);
  }
  return ok({ message: 'The account was deleted.' });
};

/**
 * A token belongs to one person at a time: whoever registers it last replaces the one before.
 */
export const registerDevice: SignedInHandler = ({ person, body }, state) => {
  if (typeof body.token !== 'string' || !body.token) {
    return refuseFields({ token: 'The token is missing.' });
  }
  state.devices.set(body.token, { personId: person.id, language: String(body.language) });
  return ok({ message: 'This device gets messages.' });
};

/**
 * Ends only the session of this request; the person's other sessions and devices stay.
 */
export const signOut: SignedInHandler = ({ headers }, state) => {
  state.sessions.delete(tokenOf(headers));
  return ok({ message: 'Signed out.' });
};

export const forgetDevice: SignedInHandler = ({ person, body }, state) => {
  const token = String(body.token);
  // A token that has since passed to somebody else stays with them, though the answer is the same.
  if (state.devices.get(token)?.personId === person.id) state.devices.delete(token);
  return ok({ message: 'This device gets no more messages.' });
};
