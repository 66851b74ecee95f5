/** The letters that keyboards and people write in several ways, each with the form to compare. */
export const LETTER_FORMS: Record<string, string> = {
  أ: 'ا',
  إ: 'ا',
  آ: 'ا',
  ٱ: 'ا',
  ى: 'ی',
  ي: 'ی',
  ك: 'ک',
  ة: 'ه',
};

/** Makes a function that replaces single characters, in one pass over a text. */
export function createLetterFolder(forms: Record<string, string>) {
  const letters = new RegExp(`[${Object.keys(forms).join('')}]`, 'g');
  return (text: string) => text.replace(letters, (letter) => forms[letter]!);
}
