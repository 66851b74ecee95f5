/**
 * `defaultMessage` is in the user's own voice, as the opening of a chat; `whatsappError` addresses
 * the user instead.
 */
export const support = {
  defaultMessage: 'مرحباً، أحتاج إلى مساعدة',
  whatsappError: 'تعذّر فتح WhatsApp. تأكد من أنه مثبّت على هاتفك.',
};
