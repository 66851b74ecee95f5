// The server says yes and no in several ways, and nothing at all when it doesn't know.

export const isExplicitTrue = (value: unknown) => /^(1|true)$/i.test(String(value));

export const isExplicitFalse = (value: unknown) => /^(0|false)$/i.test(String(value));
