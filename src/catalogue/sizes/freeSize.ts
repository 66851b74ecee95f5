/** How a garment that fits everybody is stored. */
export const FREE_SIZE_VALUE = 'free_size';

// Without blanks and marks. The last two differ in their first yeh, which keyboards write both ways.
const FREE_SIZES = new Set(['freesize', 'onesize', 'مقاسحر', 'فریسایز', 'فريسایز']);

/** Whether a size says "one size" in any way that owners type it. */
export const isFreeSizeValue = (value: unknown) =>
  FREE_SIZES.has(
    String(value ?? '')
      .toLowerCase()
      .replace(/[\s_\-\u200C\u0640]/g, ''),
  );
