/*
 * Registers customers, signs them in and lets them choose a new password, all by phone number. A
 * new number goes from askForStep through a code to register; a known one goes to
 * signInWithPassword, or through sendRecoveryCode to changePassword. The steps share the codes,
 * wrong-password counts and sessions in the state, with the phone number as the key of the first
 * two. Each successful path ends in openSession, which gives the app its token.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { type Handler, ok, refuse, refuseFields, type Reply } from '../protocol';
import type { Person } from '../records';
import type { State } from '../state';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** Less than the first wait of the app's own resend button. */
const PAUSE_BETWEEN_CODES = 20 * SECOND;
const CODE_LIFETIME = 10 * MINUTE;
const PASSWORD_TRIES = 5;
const BLOCK = 10 * MINUTE;

/** The sample people, and all the free numbers beside them for trying out a registration. */
const SAMPLE_NUMBER = /^\+964750000\d{4}$/;
const SAMPLE_CODE = '123456';

const BAD_PHONE = { phone: 'Please enter a valid phone number.' };
const UNKNOWN_PHONE = { phone: 'No account has this phone number.' };
const BAD_CODE = { vcode: 'This code is wrong or no longer valid.' };
const CHOOSE_PASSWORD = { password: 'لطفا رمز عبور خود را بررسی کنید' };

export const askForStep: Handler = ({ body }, state) => {
  const phone = readPhone(body.phone);
  if (!phone) return refuseFields(BAD_PHONE);
  // A known number gets no code here, because its next step is the password.
  if (findByPhone(state, phone)) return ok({ step: 'login' });
  return sendCode(state, phone, { step: 'register' });
};

/**
 * The code is left in place, since register and changePassword check the same one again.
 */
export const checkCode: Handler = ({ body }, state) =>
  isCodeRight(state, body) ? ok({ message: 'The code is right.' }) : refuseFields(BAD_CODE);

export const register: Handler = ({ body }, state) => {
  const errors = registrationErrors(body);
  if (Object.keys(errors).length > 0) return refuseFields(errors);
  const phone = readPhone(body.phone);
  if (!phone) return refuseFields(BAD_PHONE);
  if (findByPhone(state, phone)) return refuseFields({ phone: 'This number has an account.' });
  // The code is checked last, so mistakes in the form or a taken number are reported first and the
  // code stays usable for another try.
  if (!isCodeRight(state, body)) return refuseFields(BAD_CODE);

  const person: Person = {
    id: state.nextPersonId++,
    phone,
    password: String(body.password),
    name: String(body.name),
    fname: String(body.fname),
    gender: Number(body.gender),
    avatar: null,
    createdAt: new Date().toISOString(),
    favouriteBusinessIds: [],
    inbox: [],
    points: [],
    addresses: [],
  };
  state.people.push(person);
  // A code works for one registration only. Deleting it also ends the pause before another can be
  // sent.
  state.codes.delete(phone);
  return openSession(state, person);
};

export const signInWithPassword: Handler = ({ body }, state) => {
  const person = findByPhone(state, readPhone(body.phone));
  if (!person) return refuseFields(UNKNOWN_PHONE);

  const tries = state.wrongPasswords.get(person.phone) ?? { count: 0, blockedUntil: 0 };
  // This comes before the password is compared, so even the right one is refused until the block
  // is over.
  if (tries.blockedUntil > Date.now()) return refuseBlocked();
  if (body.password === person.password) {
    state.wrongPasswords.delete(person.phone);
    return openSession(state, person);
  }

  const count = tries.count + 1;
  const blocked = count >= PASSWORD_TRIES;
  // The fifth wrong try in a row starts the block: four on record plus this one reach
  // PASSWORD_TRIES. The count goes back to 0 at once, so five new tries are open afterwards.
  state.wrongPasswords.set(
    person.phone,
    blocked ? { count: 0, blockedUntil: Date.now() + BLOCK } : { count, blockedUntil: 0 },
  );
  return blocked ? refuseBlocked() : refuseFields({ password: 'لطفا رمز عبور را بررسی کنید' });
};

export const sendRecoveryCode: Handler = ({ body }, state) => {
  const person = findByPhone(state, readPhone(body.phone));
  if (!person) return refuseFields(UNKNOWN_PHONE);
  return sendCode(state, person.phone, { message: 'The code was sent.' });
};

export const changePassword: Handler = ({ body }, state) => {
  if (!isPasswordLongEnough(body.password)) return refuseFields(CHOOSE_PASSWORD);
  const person = findByPhone(state, readPhone(body.phone));
  // An unknown number and a wrong code get the same answer.
  if (!person || !isCodeRight(state, body)) return refuseFields(BAD_CODE);

  person.password = String(body.password);
  state.codes.delete(person.phone);
  // Whoever was blocked for wrong passwords can use the new one right away.
  state.wrongPasswords.delete(person.phone);
  return openSession(state, person);
};

export function findByPhone(state: State, phone: string | undefined): Person | undefined {
  return state.people.find((person) => person.phone === phone);
}

/**
 * Accepts a plus and 8 to 15 digits without a leading zero. Spaces or dashes aren't removed but
 * make the number invalid, so the text can serve as a key unchanged.
 */
function readPhone(value: unknown): string | undefined {
  return typeof value === 'string' && /^\+[1-9]\d{7,14}$/.test(value) ? value : undefined;
}

function sendCode(state: State, phone: string, reply: Record<string, string>): Reply {
  const now = Date.now();
  const last = state.codes.get(phone);
  // Whole seconds, rounded up: 5.5 seconds after the last code, 14.5 are left and the app is told
  // 15. Once the pause is over the result is 0 or less.
  const wait = last ? Math.ceil((last.sentAt + PAUSE_BETWEEN_CODES - now) / SECOND) : 0;
  if (wait > 0) return refuse(429, 'Please wait before you ask for another code.', { time: wait });

  // The upper bound of randomInt is exclusive, so the code runs from 100000 to 999999 and has six
  // digits without padding.
  const code = SAMPLE_NUMBER.test(phone) ? SAMPLE_CODE : String(randomInt(100_000, 1_000_000));
  // This replaces an earlier code for the number, so only the latest one is accepted.
  state.codes.set(phone, { code, sentAt: now });
  state.log(`Code for ${phone}: ${code}`);
  return ok(reply);
}

function isCodeRight(state: State, body: Record<string, unknown>): boolean {
  const sent = state.codes.get(String(body.phone));
  // The comparison is strict: a code sent as a number instead of text doesn't match.
  return !!sent && sent.code === body.vcode && Date.now() < sent.sentAt + CODE_LIFETIME;
}

function registrationErrors(body: Record<string, unknown>): Record<string, string> {
  const isNamed = (value: unknown) => typeof value === 'string' && value.trim() !== '';
  // The gender has to be a number as well, because includes doesn't take the text "1" for 1.
  return {
    ...(!isNamed(body.name) && { name: 'لطفا نام خود را بررسی کنید' }),
    ...(!isNamed(body.fname) && { fname: 'لطفا نام خانوادگی خود را بررسی کنید' }),
    ...(![0, 1, 2].includes(body.gender as number) && { gender: 'لطفا جنسیت خود را بررسی کنید' }),
    ...(!isPasswordLongEnough(body.password) && CHOOSE_PASSWORD),
  };
}

function isPasswordLongEnough(value: unknown): boolean {
  return typeof value === 'string' && value.length >= 8;
}

function refuseBlocked(): Reply {
  return refuse(429, 'شما به مدت 10 دقیقه مسدود شده اید. لطفاً دوباره تلاش کنید.');
}

function openSession(state: State, person: Person): Reply {
  const token = randomUUID();
  state.sessions.set(token, person.id);
  return ok({ token });
}
