/**
 * An id of the server as its decimal text: " 007 " is "7". Nothing for all that is no whole
 * number above 0.
 */
export function normalizePositiveId(value: unknown): string | null {
  return /^0*([1-9]\d*)$/.exec(String(value).trim())?.[1] ?? null;
}

export const normalizeBusinessId = normalizePositiveId;
