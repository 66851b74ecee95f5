import { dropDraft, keepDraft, readDraft, restoreDrafts } from '@/core/forms/drafts';

/**
 * The last code that was sent. The message is read in another app, and Android may end this one
 * meanwhile: by the same number, people come back to the boxes with the code in hand.
 */
interface SentCode {
  /** The request that sent it. */
  path: string;
  phone: string;
  sentAt: number;
}

const FORM = 'sentCode';
/** Whoever takes longer gets a new one. */
const KEPT_MS = 10 * 60_000;

/** It is for somebody whom the app doesn't know yet. */
const NOBODY = null;

export function noteSentCode(path: string, phone: string) {
  const typed: SentCode = { path, phone, sentAt: Date.now() };
  keepDraft(NOBODY, FORM, { typed, opened: {} }, KEPT_MS);
}

export const forgetSentCode = () => dropDraft(NOBODY, FORM);

export async function hasSentCode(path: string, phone: string) {
  await restoreDrafts();
  const sent = readSentCode();
  return sent?.path === path && sent.phone === phone;
}

export const secondsSinceCode = () => (Date.now() - (readSentCode()?.sentAt ?? Date.now())) / 1000;

const readSentCode = () => readDraft<SentCode>(NOBODY, FORM)?.typed;
