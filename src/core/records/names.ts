/** The plain name of a thing, and those in a language; "" where it has none. */
export interface Names {
  name: string;
  name_en: string;
  name_ar: string;
  name_ku: string;
}
