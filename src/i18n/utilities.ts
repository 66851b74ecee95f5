/**
 * Small helpers for file sizes, temporary ids and values that may not be arrays. A unit's index
 * here is the power of 1024 it stands for.
 */
const UNITS = ['Bytes', 'KB', 'MB', 'GB'];

export function getFileSize(bytes: number, decimals = 2) {
  // Zero has no finite logarithm to choose a unit by.
  if (bytes <= 0) return '0 Bytes';
  // 1536 gives about 1.06, so unit 1, KB. The bounds keep fractions of a byte in Bytes and
  // anything past GB in GB.
  const unit = Math.min(
    UNITS.length - 1,
    Math.max(0, Math.floor(Math.log(bytes) / Math.log(1024))),
  );
  // Number drops trailing zeros: "1.50" becomes 1.5.
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(0, decimals)))} ${UNITS[unit]}`;
}

/** A short id for something that the server doesn't know yet. */
export const idGenerator = () =>
  Array.from({ length: 6 }, () => Math.floor(Math.random() * 36).toString(36)).join('');

export const ensureArray = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
