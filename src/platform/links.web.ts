import type { Position } from './position';
import { settings } from './settings';

/** A browser can't tell whether an app answers to `whatsapp:`, so the web address serves. */
export async function openWhatsApp(number: string, message = '') {
  const text = encodeURIComponent(message);
  await openWebPage(`${settings.whatsAppWeb}/${number.replace(/\D/g, '')}?text=${text}`);
}

export async function openPhone(number: string) {
  window.location.href = `tel:${number}`;
}

export async function openWebPage(address: string) {
  window.open(address, '_blank', 'noopener');
}

/** Opens a map at a place, by "latitude,longitude" or by its address. */
export const openMapSearch = (query: string) =>
  openWebPage(`${settings.mapSearch}?api=1&query=${encodeURIComponent(query)}`);

/** Shows a place of the earth on the same service. */
export const openMapPlace = ({ latitude, longitude }: Position) =>
  openWebPage(
    `${settings.mapSearch.replace(/([^:/])\/.*$/, '$1')}/maps?q=${latitude},${longitude}`,
  );

/** A browser has no page that a link could open. */
export const openAppSettings = async () => false;
