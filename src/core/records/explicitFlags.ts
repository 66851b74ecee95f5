// The server says yes and no in several ways, and nothing at all when it doesn't know.

export const isExplicitTrue = (value: unknown) => saysYes(value);

/** For a fact that the server can also confirm in some other words. */
export const saysYes = (value: unknown, ...otherWords: string[]) =>
  ['1', 'true', ...otherWords].includes(String(value).trim().toLowerCase());

/** Null where the server doesn't know. */
export const readFlag = (value: unknown) =>
  isExplicitTrue(value) || (isExplicitFalse(value) ? false : null);

/** Yes, in whatever way: anything that is there and isn't a no. */
export const isSet = (value: unknown) => !!value && !isExplicitFalse(value);

export const isExplicitFalse = (value: unknown) => /^(0|false)$/i.test(String(value));
