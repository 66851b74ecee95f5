// The challenge's server names one fact in many ways. All readers go by the same tests.

/** Whether a field says something. The server has many ways to say nothing: "0" and [] are two. */
export const saysSomething = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : !!value && value !== '0';

/** The first value that says something. */
export const firstPresent = (...values: unknown[]) => values.find(saysSomething);

/** The first value that is there at all, also when it is 0 or false. */
export const firstNotNull = (...values: unknown[]) => values.find((value) => value != null);
