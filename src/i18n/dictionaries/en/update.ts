/**
 * Supplies the texts of the app update prompt, with one button to update and one to postpone.
 */
export const update = {
  title: 'Update available',
  message: 'A new version of the app is available. Please update to continue using the app.',
  whatsNew: "What's new",
  updateButton: 'Update now',
  cancelButton: 'Later',
};
