/**
 * Holds a ready support request in the user's voice and the message for when WhatsApp does not
 * open.
 */
export const support = {
  defaultMessage: 'Hello, I need support',
  whatsappError: 'Could not open WhatsApp. Please make sure WhatsApp is installed.',
};
