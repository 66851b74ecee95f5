import type { TextLookup } from '@/i18n/i18n';
import { offersAppSettings, openAppSettings } from '@/platform/links';

import { askFirst } from './askFirst';
import { showMessage } from './showAlert';

/** For a permission that was refused for good: the device no longer asks, only its settings help. */
export const offerSettings = (text: TextLookup, title: string, reason: string) =>
  offersAppSettings
    ? askFirst(text, {
        title,
        question: reason,
        action: text('navigation.settings'),
        onYes: () => void openAppSettings(),
      })
    : showMessage(text, reason, title);
