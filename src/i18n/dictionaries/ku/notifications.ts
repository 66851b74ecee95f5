/**
 * Supplies the Kurdish notification list texts and the title and body of the unfinished cart
 * reminder.
 */
export const notifications = {
  abandonedCartTitle: 'هێشتا بابەت لە سەبەتەکەتدا ماوە',
  abandonedCartBody: 'داواکارییەکەت تەواو بکە پێش ئەوەی لەدەستت بچێت.',
  empty: 'هیچ ئاگادارکردنەوەیەک نییە',
  readAll: 'هەمووی وەک خوێنراو دابنێ',
  title: 'ئاگادارکردنەوەکان',
};
