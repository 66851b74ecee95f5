import { openWebPage } from './links';
import type { Position } from './position';
import { settings } from './settings';

/** Opens a map at a place, by "latitude,longitude" or by its address. */
export const openMapSearch = (query: string) =>
  openWebPage(`${settings.mapSearch}?api=1&query=${encodeURIComponent(query)}`);

/** Shows a place of the earth on the same service. */
export const openMapPlace = ({ latitude, longitude }: Position) =>
  openWebPage(
    `${settings.mapSearch.replace(/([^:/])\/.*$/, '$1')}/maps?q=${latitude},${longitude}`,
  );
