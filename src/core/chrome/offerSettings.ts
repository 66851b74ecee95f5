import type { TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';
import { offersAppSettings, openAppSettings } from '@/platform/links';

/** For a permission that was refused for good: the device no longer asks, only its settings help. */
export const offerSettings = (text: TextLookup, title: string, reason: string) =>
  showDialog({
    title,
    text: reason,
    buttons: offersAppSettings
      ? [
          { text: text('common.cancel'), style: 'cancel' },
          { text: text('navigation.settings'), onPress: () => void openAppSettings() },
        ]
      : [{ text: text('common.ok') }],
  });
