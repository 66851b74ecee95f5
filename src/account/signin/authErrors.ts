import { failureReason } from '@/core/api/failureReason';
import { isRecord, valueAt } from '@/core/api/values';
import { i18n, type MessageKey, type TextLookup } from '@/i18n/i18n';

/** One line of text for a failed request: the server's words, else the failure's, else the fallback. */
export function getAuthErrorMessage(
  error: unknown,
  fallback = 'Could not send reset code. Please check your internet connection and try again.',
) {
  const description = trimmed(valueAt(error, 'message'));
  return (
    readServerText(valueAt(error, 'refusal')) ||
    // What a dead line or a broken server is called means nothing to the user; the fallback says
    // what to do.
    (/timeout|network|status code 5/i.test(description) ? '' : description) ||
    fallback ||
    i18n.t('errors.networkError')
  );
}

function readServerText(body: unknown) {
  // A page is no text for people.
  if (typeof body === 'string') return /^\s*</.test(body) ? '' : body.trim();
  if (!isRecord(body)) return '';
  const texts = [
    typeof body.message === 'string' ? body.message : body.error,
    ...Object.values(isRecord(body.errors) ? body.errors : {}).flat(),
  ];
  return texts.map(trimmed).find(Boolean) ?? '';
}

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** The server's refusals that a step can get, and what the app says in their place. */
type Refusals = [RegExp, MessageKey][];

/** The server words its refusals in Persian, with small differences in spelling. */
const pleaseCheck = (what: string) => new RegExp(`^لطفا\u064b? ${what} را بررسی کنید\\.?$`);

const CHECK_CHOSEN_PASSWORD: Refusals[number] = [
  pleaseCheck('رمز عبور خود'),
  'apiErrors.checkPassword',
];

export const REGISTER_REFUSALS: Refusals = [
  [pleaseCheck('نام خود'), 'apiErrors.checkFirstName'],
  [pleaseCheck('نام خانوادگی خود'), 'apiErrors.checkLastName'],
  [pleaseCheck('جنسیت خود'), 'apiErrors.checkGender'],
  CHECK_CHOSEN_PASSWORD,
];

export const LOGIN_REFUSALS: Refusals = [
  [pleaseCheck('رمز عبور'), 'apiErrors.checkPassword'],
  [
    /^شما به مدت (10|۱۰) دقیقه مسدود شده[ \u200c]اید\. لطفاً دوباره تلاش کنید\.$/,
    'auth.blockedForTenMinutes',
  ],
];

export const RECOVERY_REFUSALS: Refusals = [CHECK_CHOSEN_PASSWORD];

/** The app's text for a refusal that it knows, else the server's; without either, a dead line. */
export const getRefusalText = (text: TextLookup, error: unknown, refusals: Refusals = []) =>
  translateRefusal(text, error, refusals) ||
  failureReason(text, error) ||
  text('errors.networkError');

export function translateRefusal(text: TextLookup, error: unknown, refusals: Refusals) {
  const message = serverMessage(error);
  const key = refusals.find(([wording]) => wording.test(message))?.[1];
  return key && text(key);
}

const serverMessage = (error: unknown) => trimmed(valueAt(error, 'refusal.message'));
