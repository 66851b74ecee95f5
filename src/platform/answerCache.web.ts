/** A browser has to ask another origin for leave to send more headers, and goes by what answers say. */
export const KEEP_NO_ANSWER = {};
