/** The backend answers with JSON: a page comes from something on the way to it. */
export const isWebPage = (answer: unknown) =>
  typeof answer === 'string' && answer.trimStart().startsWith('<');
