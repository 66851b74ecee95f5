import { normalizePhoneDigits } from '@/core/phone/phoneNumbers';

/**
 * What the boxes hold after a text arrived in one of them, and which gets the focus. A pasted or
 * auto-filled code arrives whole and spreads over the boxes that follow. `first` is the box in
 * which the user began to type.
 */
export function fillCodeBoxes(boxes: string[], index: number, text: string, first = index) {
  const digits = normalizePhoneDigits(text).replace(/\D/g, '').slice(0, boxes.length);
  const end = index + digits.length;
  const next = boxes.map((digit, i) =>
    i === index ? (digits[0] ?? '') : (digits[i - index] ?? digit),
  );
  const corrected = first > 0 && next[index] !== boxes[index];
  return {
    boxes: next,
    focus: Math.min(end, boxes.length - 1),
    // Who types over a refused code from its first digit on is done at the last one, not before.
    finished: next.every(Boolean) && (end >= boxes.length || corrected || !boxes.every(Boolean)),
  };
}
