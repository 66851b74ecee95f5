/** Puts a value in the place of "__POINTS__" or the like, whatever signs stand in it. */
export const fillIn = (text: string, value: string) => text.replace(/__[A-Z]+__/, () => value);

/** A date, a phone number or "#12" among Arabic or Kurdish words would be torn apart. */
export const keepInOrder = (value: string) => `\u2066${value}\u2069`;
