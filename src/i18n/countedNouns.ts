type Values = Record<string, string | number | undefined>;

const NOUN = /(\{?\{(\w+)\}\}? )?\{(\w+)((?:\|=[^|{}]+){0,2})((?:\|[^|{}=]+){1,3})\}/g;

/**
 * Arabic nouns follow the number before them: 3 نقاط, but 3,000 نقطة. A text names the value that
 * counts and the forms for 3 to 10, for 11 to 99 and for any other number, such as
 * "{count|طلبات|طلباً|طلب}"; with two forms, the second serves for all from 11 on. Without the
 * value, the first one stands as a title.
 *
 * Two of a thing are one word without a number. Where the number stands in the same text, that word
 * comes first, behind an equals sign: "{count} {count|=طلبان|طلبات|طلباً|طلب}". "2+" are more. With
 * two such forms, the first is for one of it: "{count|=طلب واحد|=طلبان|طلبات|طلباً|طلب}".
 */
export const countNouns = (text: string, values: Values) =>
  text.replace(
    NOUN,
    (_, number = '', counted: string, name: string, whole: string, list: string) => {
      const [few, many = few, other = many] = list.slice(1).split('|');
      // The number may be written out already: "1,500".
      const written = String(values[name] ?? '');
      const digits = written.replace(/\D/g, '');
      const orMore = written.endsWith('+');
      const [two, one] = whole.split('|=').slice(1).reverse();
      const whollyWritten = { 1: one, 2: two }[Number(digits)];
      if (whollyWritten && counted === name && !orMore) return whollyWritten;
      const rest = Number(digits) % 100;
      const isFew = (rest >= 3 && rest <= 10) || (orMore && Number(digits) < 3);
      if (!digits || isFew) return number + few;
      return number + (rest > 10 ? many : other);
    },
  );
