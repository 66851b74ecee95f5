/*
 * Builds a message from the business's name, its description and the address of its page, and
 * hands it to the device's sharing. The caller gets a function to start this and a flag that is
 * true meanwhile.
 */
import { showAlert } from '@/core/chrome/showAlert';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { settings } from '@/platform/settings';
import { shareText } from '@/platform/share';

import type { BusinessProfile } from '../record/businessProfile';

/** Offers the way to a business's page on the web site to other apps. */
export function useShare(pageId: string, business: BusinessProfile) {
  const text = useText();
  const { locale } = useLocale();
  // An empty name in this language gives way to the app's own.
  const name = business.name[locale] || 'Ziruzi';
  const sharing = useOneAtATime(async () => {
    const description = business.description[locale];
    const words = text('businessPage.shareMessage', undefined, { name, description });
    const isDone = await shareText(`${words} ${settings.webSite}/businesses/${pageId}`, name);
    if (!isDone) showAlert(text, 'businessPage.shareFailed');
  });
  // The promise is dropped, so share fits a press handler that returns nothing.
  return { share: () => void sharing.run(), isSharing: sharing.busy };
}
