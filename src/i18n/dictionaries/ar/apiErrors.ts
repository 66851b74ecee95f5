/**
 * Asks the user to correct one personal detail each, addressing them directly in Arabic.
 */
export const apiErrors = {
  checkFirstName: 'تحقق من اسمك الأول',
  checkPassword: 'تحقق من كلمة المرور',
  checkLastName: 'تحقق من اسمك الأخير',
  checkGender: 'تحقق من اختيار الجنس',
};
