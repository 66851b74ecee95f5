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

/** A browser has no page that a link could open. */
export const offersAppSettings: boolean = false;
export const openAppSettings = async () => false;
