import { textAt } from '../protocol/fields';

const FIRST_NAMES = [
  'first_name',
  'firstName',
  'full_name',
  'fullName',
  'display_name',
  'displayName',
  'profile.first_name',
  'profile.name',
  'name',
  ...['data', 'info'].flatMap((part) =>
    ['first_name', 'full_name', 'display_name', 'name'].map((name) => `${part}.${name}`),
  ),
];
/** The app registers the family's name as `fname`. */
const LAST_NAMES = ['last_name', 'lastName', 'lname', 'fname', 'data.last_name', 'info.last_name'];

/** What the assistant calls the user; "" for those who have given no name. */
export function getUserDisplayName(user: unknown) {
  const first = textAt(user, ...FIRST_NAMES);
  return (
    sanitizeAssistantNameCandidate(`${first} ${textAt(user, ...LAST_NAMES)}`) ||
    sanitizeAssistantNameCandidate(first)
  );
}

/** Accounts without a name have a role in its place, a phone number or an address. */
export function sanitizeAssistantNameCandidate(candidate: string) {
  const name = candidate.replace(/\s+/g, ' ').trim();
  const isNone =
    ROLES.has(name.toLowerCase()) ||
    name.includes('@') ||
    /^\+?[\d\s().-]{6,}$/.test(name) ||
    /\d{4}/.test(name);
  return isNone ? '' : name.slice(0, 80);
}

const ROLES = new Set([
  'admin',
  'administrator',
  'supervisor',
  'manager',
  'owner',
  'business',
  'delivery',
  'driver',
  'customer',
  'client',
  'user',
  'test',
  'guest',
  'null',
  'undefined',
]);
