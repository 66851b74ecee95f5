/**
 * Questions and answers in pairs: an answer has its question's key plus `Answer`. The last answer
 * quotes the label "الدعم", which is also `userSidebar.support`, so the two have to change
 * together.
 */
export const faq = {
  howToFindCenter: 'كيف أجد النشاط التجاري المناسب؟',
  howToFindCenterAnswer: 'ابحث بالاسم أو اختر فئة، ثم حدّد المدينة أو التخفيضات أو الدفع الآمن. وستساعدك مراجعات الزبائن الآخرين في الاختيار.',
  howToPay: 'كيف أدفع؟',
  howToPayAnswer: 'تدفع ثمن الطلبات نقداً عند الاستلام. أما الخدمات فتدفع ثمنها للنشاط التجاري مباشرة.',
  canCancelReservation: 'هل يمكنني إلغاء الحجز؟',
  canCancelReservationAnswer: 'نعم. أبلغ النشاط التجاري في أقرب وقت ممكن ليستفيد شخص آخر من موعدك.',
  howToContactSupport: 'كيف أتواصل مع الدعم؟',
  howToContactSupportAnswer: 'افتح ملفك الشخصي واضغط على "الدعم" لتراسلنا عبر WhatsApp.',
};
