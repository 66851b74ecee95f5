/**
 * Texts for a user's feed and for the state of their business registration. `feedQuicks` and
 * `feedQuicksDesc` share the same keys, a title and its description, so an entry added to one
 * needs its partner. `pendingDescription` repeats the 48 hours promised in `registerBusinessForm`.
 */
export const userPanel = {
  myFeeds: 'آخر الأخبار',
  stories: 'القصص',
  story: 'قصة',
  posts: 'المنشورات',
  noFeed: 'لا يوجد شيء هنا بعد',
  feedQuicks: {
    stories: 'القصص',
    posts: 'المنشورات',
    following: 'المفضلة',
    manage: 'إدارة',
  },
  feedQuicksDesc: {
    stories: 'شاهد أحدث القصص',
    posts: 'اطّلع على آخر المنشورات',
    following: 'الأنشطة التجارية التي حفظتها',
    manage: 'أدر قصصك ومنشوراتك',
  },
  registerBusinessCTA: {
    cta: 'إضافة نشاط تجاري جديد',
    rejectionTitle: 'تم رفض تسجيل نشاطك التجاري',
    rejectionReasonLabel: 'السبب:',
    editAndResubmit: 'تعديل وإعادة الإرسال',
    pendingTitle: 'التسجيل قيد المراجعة',
    pendingDescription: 'طلب تسجيل نشاطك التجاري قيد المراجعة. يستغرق ذلك عادةً مدة تصل إلى 48 ساعة.',
  },
};
