/**
 * Supplies the Kurdish messages that ask the user to check a first name, password, last name or
 * gender.
 */
export const apiErrors = {
  checkFirstName: 'تکایە لە ناوی یەکەمت دڵنیا ببەوە',
  checkPassword: 'تکایە لە وشەی نهێنییەکەت دڵنیا ببەوە',
  checkLastName: 'تکایە لە ناوی کۆتاییت دڵنیا ببەوە',
  checkGender: 'تکایە لە هەڵبژاردنی ڕەگەزت دڵنیا ببەوە',
};
