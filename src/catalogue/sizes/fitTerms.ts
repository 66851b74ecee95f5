/** Whom a garment is made for. */
export type WearerType = 'Women' | 'Men' | 'Kids';

/**
 * The same values as the type, kept as a list because types are gone at run time. The compiler
 * does not notice a wearer that is added to the type and left out here, though it does demand an
 * entry in the notes by body shape.
 */
export const WEARERS: readonly WearerType[] = ['Women', 'Men', 'Kids'];

/** What to look at for a body's shape. The first shape of a wearer is the usual one. */
export const BODY_SHAPE_NOTES: Record<WearerType, Record<string, string>> = {
  Women: {
    Hourglass: 'Hourglass: bust and hips both matter, with waist used as a comfort check.',
    Pear: 'Pear: hips carry more fit risk. If hips are near the upper range, consider sizing up.',
    Apple:
      'Apple: waist carries more fit risk. If waist is near the upper range, consider sizing up.',
    Rectangle: 'Rectangle: balanced proportions. Choose the recommended size.',
    'Inverted Triangle': 'Inverted triangle: bust/chest and shoulder comfort matter most.',
  },
  Men: {
    Regular: 'Regular build: balanced chest, waist, and hip guidance.',
    Athletic: 'Athletic build: chest and shoulder comfort matter more.',
    Broad: 'Broad build: chest/shoulder ease matters; consider sizing up if close.',
    Slim: 'Slim build: choose closer fit if measurements are not near the upper range.',
  },
  Kids: {
    Slim: 'Slim kids fit: choose the age/height size unless between sizes.',
    Regular: 'Regular kids fit: age and height are balanced.',
    Tall: 'Tall kids fit: height matters more; consider the next age size.',
    Chubby: 'Chubby kids fit: weight and waist comfort matter more.',
  },
};

/**
 * Keyed by plain strings, so the compiler accepts a lookup of a fit without a note, such as
 * 'Tight', and the result is then undefined.
 */
export const FIT_TYPE_NOTES: Record<string, string> = {
  Skinny:
    'Skinny fit sits closer to the body. Choose your exact recommended size or size up if you prefer comfort.',
  Regular: 'Regular fit is balanced for everyday wear. Choose the recommended size.',
  Oversized: 'Oversized fit is intentionally relaxed. Choose your normal size for a loose look.',
};

/**
 * The key for no stretch is 'Non'. A lookup with 'None' finds no note.
 */
export const STRETCH_NOTES: Record<string, string> = {
  Non: 'No stretch. If between sizes, consider sizing up.',
  Slight: 'Slight stretch. Choose your regular recommended size.',
  Medium: 'Medium stretch. Regular size should fit comfortably.',
  High: 'High stretch. You may choose your regular size or size down for a tighter fit.',
};

/**
 * Object.keys returns the shapes in the order in which they are written above, so reordering the
 * notes reorders the options. A missing or unknown wearer gets the five shapes of women.
 */
export const getBodyShapeOptions = (wearer?: string) =>
  Object.keys(BODY_SHAPE_NOTES[wearer as WearerType] ?? BODY_SHAPE_NOTES.Women);
