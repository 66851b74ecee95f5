type Values = Record<string, string | number | undefined>;

const NOUN = /\{(\w+)((?:\|[^|{}]+){2,3})\}/g;

/**
 * Arabic nouns follow the number before them: 3 نقاط, but 3,000 نقطة. A text names the value that
 * counts and the forms for 3 to 10, for 11 to 99 and for any other number, such as
 * "{count|طلبات|طلباً|طلب}"; with two forms, the second serves for all from 11 on. Without the
 * value, the first one stands as a title.
 */
export const countNouns = (text: string, values: Values) =>
  text.replace(NOUN, (_, name: string, list: string) => {
    const [few, many, other = many] = list.slice(1).split('|');
    // The number may be written out already: "1,500".
    const digits = String(values[name] ?? '').replace(/\D/g, '');
    const rest = Number(digits) % 100;
    if (!digits || (rest >= 3 && rest <= 10)) return few!;
    return rest > 10 ? many! : other!;
  });
