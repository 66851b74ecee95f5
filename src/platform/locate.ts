import { askToLocate, getCurrentPosition } from './location';

/** Asks the user, and finds where the device is; null when either won't tell. */
export async function locate(milliseconds: number) {
  try {
    return (await askToLocate()) ? await getCurrentPosition(milliseconds) : null;
  } catch {
    return null;
  }
}
