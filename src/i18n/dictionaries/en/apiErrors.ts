/**
 * Asks the user to correct one personal detail each, naming the field in the message.
 */
export const apiErrors = {
  checkFirstName: 'Please check your first name',
  checkPassword: 'Please check your password',
  checkLastName: 'Please check your last name',
  checkGender: 'Please check your gender',
};
