import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';
import { openWhatsApp } from '@/platform/links';
import { settings } from '@/platform/settings';

/** Opens a chat with the support, with a first line already written. */
export function useSupportChat() {
  const text = useText();
  return async () => {
    try {
      await openWhatsApp(settings.supportWhatsApp, text('support.defaultMessage'));
    } catch (error) {
      console.warn('Error opening WhatsApp:', String(error));
      showDialog({
        title: text('common.error'),
        text: text('support.whatsappError'),
        buttons: [{ text: text('common.ok') }],
      });
    }
  };
}
