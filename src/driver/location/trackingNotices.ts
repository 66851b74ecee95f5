import { normalizeAppLanguage, type AppLanguage } from '@/i18n/languages';
import type { TrackingNotice } from '@/platform/backgroundLocation';
import { keyValueStore } from '@/platform/keyValueStore';

/** What the phone says for as long as it tells the app where the driver is. */
export const DRIVER_TRACKING_NOTICES: Record<AppLanguage, TrackingNotice> = {
  en: {
    title: 'Ziruzi — on shift',
    body: 'Sharing your live location with dispatch. End your shift in the app to stop.',
  },
  ar: {
    title: 'زيروزي — في الوردية',
    body: 'يرى مركز التوصيل موقعك المباشر. أنهِ ورديتك في التطبيق لإيقاف المشاركة.',
  },
  ku: {
    title: 'زیروزی — لە شەفتدا',
    body: 'بەشی گەیاندن شوێنەکەت ڕاستەوخۆ دەبینێت. بۆ وەستاندنی، لە ئەپەکەدا کۆتایی بە شەفتەکەت بهێنە.',
  },
};

/** The notice in the language that the driver has chosen for the app. */
export async function pickNotification() {
  try {
    const chosen = (await keyValueStore.get('locale')) || (await keyValueStore.get('language'));
    return DRIVER_TRACKING_NOTICES[normalizeAppLanguage(chosen)];
  } catch {
    return DRIVER_TRACKING_NOTICES.en;
  }
}
