/**
 * Kurdish texts for the feed of stories and posts and for registering a business. feedQuicks and
 * feedQuicksDesc share the same four keys, a title in one and its description in the other, so a
 * new entry needs both.
 */
export const userPanel = {
  myFeeds: 'نوێترینەکان',
  stories: 'ستۆرییەکان',
  story: 'ستۆری',
  posts: 'پۆستەکان',
  noFeed: 'هێشتا هیچ شتێک لێرە نییە',
  feedQuicks: {
    stories: 'ستۆرییەکان',
    posts: 'پۆستەکان',
    following: 'دڵخوازەکان',
    manage: 'بەڕێوەبردن',
  },
  feedQuicksDesc: {
    stories: 'نوێترین ستۆرییەکان ببینە',
    posts: 'نوێترین پۆستەکان ببینە',
    following: 'ئەو بزنسانەی پاشەکەوتت کردوون',
    manage: 'ستۆری و پۆستەکانت بەڕێوە ببە',
  },
  registerBusinessCTA: {
    cta: 'زیادکردنی بزنسی نوێ',
    rejectionTitle: 'تۆمارکردنی بزنسەکەت ڕەتکرایەوە',
    rejectionReasonLabel: 'هۆکار:',
    editAndResubmit: 'دەستکاری و ناردنەوە',
    pendingTitle: 'تۆمارکردنەکە لەژێر پێداچوونەوەدایە',
    pendingDescription: 'داوای تۆمارکردنی بزنسەکەت لەژێر پێداچوونەوەدایە. ئەمە بەزۆری تا 48 کاتژمێر دەخایەنێت.',
  },
};
