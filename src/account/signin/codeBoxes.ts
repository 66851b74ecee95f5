import { normalizePhoneDigits } from './phoneNumbers';

/**
 * What the boxes hold after a text arrived in one of them, and which gets the focus. A pasted or
 * auto-filled code arrives whole and spreads over the boxes that follow.
 */
export function fillCodeBoxes(boxes: string[], index: number, text: string) {
  const digits = normalizePhoneDigits(text).replace(/\D/g, '').slice(0, boxes.length);
  const end = index + digits.length;
  const next = boxes.map((digit, i) =>
    i === index ? (digits[0] ?? '') : (digits[i - index] ?? digit),
  );
  return {
    boxes: next,
    focus: Math.min(end, boxes.length - 1),
    // Somebody who types over a refused code is done at its last digit, not at the first new one.
    finished: next.every(Boolean) && (end >= boxes.length || !boxes.every(Boolean)),
  };
}
