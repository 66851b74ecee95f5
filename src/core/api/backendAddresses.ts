import { settings } from '@/platform/settings';

import { firstText } from './values';

/** The root of the server's media files. */
export const siteURL = settings.apiHost;

export const baseURL = `${siteURL}/api`;

/** The address of a picture or video as a record names it: below the site, or already complete. */
export function mediaAddress(path: string) {
  return /^(https?|file|data|blob):/i.test(path) ? path : `${siteURL}/${path.replace(/^\/+/, '')}`;
}

/**
 * The address of the first value that is a text: records name one picture in many fields. No record
 * of the server has its picture among the files of this device.
 */
export function resolveMediaUrl(...values: unknown[]) {
  const path = firstText(...values.filter((value) => !/^\s*file:/i.test(String(value))));
  // Some records name a file as Windows does.
  return path ? mediaAddress(path.replaceAll('\\', '/')) : undefined;
}
