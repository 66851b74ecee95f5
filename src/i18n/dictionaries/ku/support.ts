/**
 * Kurdish texts for asking for help over WhatsApp, and for failing to open it.
 */
export const support = {
  defaultMessage: 'سڵاو، پێویستم بە یارمەتییە',
  whatsappError: 'نەتوانرا WhatsApp بکرێتەوە. تکایە دڵنیا ببەوە کە لەسەر مۆبایلەکەت دامەزراوە.',
};
