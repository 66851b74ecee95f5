/** Passwords consist of the characters of an English keyboard, so that each can be typed anywhere. */
export const cleanEnglishPassword = (text?: string | null) => (text ?? '').replace(/[^ -~]/g, '');

/** Hands on what a password can hold, and tells when something else was typed. */
export function handleEnglishPasswordText(
  text: string,
  setText: (text: string) => void,
  onRejected?: () => void,
) {
  const cleaned = cleanEnglishPassword(text);
  if (cleaned !== text) onRejected?.();
  setText(cleaned);
}
