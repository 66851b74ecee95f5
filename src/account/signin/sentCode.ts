import { isRecord } from '@/core/api/values';
import { keepOnDevice } from '@/platform/keepOnDevice';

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

/** Whoever takes longer gets a new one. */
const KEPT_MS = 10 * 60_000;

let sent: Partial<SentCode> = {};
const device = keepOnDevice('sent_code', 0, () => (sent = {}));

export function noteSentCode(path: string, phone: string) {
  sent = { path, phone, sentAt: Date.now() };
  device.saveNow(sent);
}

export function forgetSentCode() {
  sent = {};
  device.saveNow();
}

export async function hasSentCode(path: string, phone: string) {
  const earlier = await device.restore();
  if (isRecord(earlier?.content)) sent = earlier.content;
  return sent.path === path && sent.phone === phone && secondsSinceCode() < KEPT_MS / 1000;
}

/** A long time when nobody knows of one. */
export const secondsSinceCode = () => (Date.now() - (sent.sentAt ?? 0)) / 1000;
