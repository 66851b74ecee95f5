import { showAlert } from '@/core/chrome/showAlert';
import { useText } from '@/i18n/LocaleProvider';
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
      showAlert(text, 'support.whatsappError', 'common.error');
    }
  };
}
