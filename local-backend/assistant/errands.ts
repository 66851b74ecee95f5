/*
 * Recognises what somebody wants when the question isn't simply about something to eat or buy.
 * Each errand has its phrases in English, Arabic and Kurdish, and these are joined into one
 * pattern per errand, whichever language the question is in. The patterns keep the order in which
 * the phrase lists are written, so that order is the priority between errands whose phrases occur
 * in the same question. The names of the lists also make up the Errand type, and errandAnswers.ts
 * has an answer under each of these names.
 */
import { wordPattern } from './words';

/**
 * Moving an entry changes answers, since many phrases contain or meet one another. "My food is
 * cold" holds both "is cold" and "my food", and is a complaint only because complaint stands above
 * order. In the same way "cancel my order" has to reach support before "my order" is tried, "help
 * with my order" has to come before the bare "help" of greeting, and "complete my cart" before "my
 * cart". A list may be one string or an array with a string per language; both are flattened and
 * joined with "|", so the split is only for reading.
 */
const WORDS = {
  english: 'speak english|in english|بالانجليزي|بالانكليزية|احكي انكليزي|بە ئینگلیزی',
  arabic: 'speak arabic|in arabic|تكلم عربي|احكي عربي|بالعربي|بالعربية|بە عەرەبی',
  kurdish: 'speak kurdish|in kurdish|تكلم كردي|بالكردي|بالكردية|بە کوردی',
  language: 'language|languages|اللغة|لغة|زمان|زمانەکە',
  /** What went wrong, also in the words of somebody who is angry. */
  complaint: [
    'complaint|refund|money back|wrong order|wrong item|missing item|too late|so late|is late|late again|still waiting|was cold|is cold|cold food|useless|terrible|awful|worst|scam|thieves|shit|stupid|idiot|hate|why dont you answer',
    'شكوى|فلوسي|ترجيع|رجعولي|رجعوا|متأخر|تأخر|تأخرتوا|صارله ساعة|الأكل بارد|وصل بارد|ناقص|غلط|زفت|نصابين|حرامية|خايس|غبي|ليش ماترد|أسوأ|سيء',
    'سکاڵا|پارەکەم بدەنەوە|پارەکەم دەوێتەوە|درەنگ کەوت|درەنگە|دواکەوت|سارد بوو|سارد بووە|هەڵەیە|کەمە|خراپن|خراپە|خراپترین|گەمژە|بۆچی وەڵام|دز|دزن',
  ],
  support: [
    'help with my order|cancel my order|cancel order|cancel it|talk to support|talk to a human|talk to someone|a human|support|customer service|become a driver|call driver|call the driver',
    'إلغاء طلبي|ألغي طلبي|ألغي الطلب|إلغاء الطلب|مساعدة بخصوص|تواصل مع الدعم|الدعم|موظف|خدمة الزبائن|اتصل بالسائق|رقم السائق|اصير سائق',
    'داواکارییەکەم هەڵبوەشێنەوە|داواکارییەکەم هەڵوەشێنەوە|پێویستم بە یارمەتییە|پشتگیری|قسە لەگەڵ کەسێک|قسە لەگەڵ کارمەندێک|ژمارەی شۆفێر|ببم بە شۆفێر',
  ],
  reorder: [
    'reorder|order again|same as last time|same as yesterday|the usual|my last order|again|repeat',
    'أعد طلبي|اطلب مرة أخرى|نفس الطلب|نفس طلب|طلبي الأخير|مثل المرة الفاتت|مثل المرة الماضية|مثل البارحة',
    'دووبارە بکەرەوە|دووبارە داوای|دوایین داواکاریم|هەمان داواکاری|وەک جاری پێشوو|وەک دوێنێ',
  ],
  order: [
    'my order|my orders|my food|my delivery|where is my order|track order|where is it',
    'طلبي|طلباتي|وين الطلب|وينه الطلب|وين أكلي|وين وصل',
    'داواکارییەکەم|داواکارییەکانم|داواکاریم|خواردنەکەم|کوا خواردنەکەم',
  ],
  points: 'points|cashback|wallet|محفظتي|جزدانم|نقاط|نقطة|نقاطي|خاڵ|خاڵم|خاڵەکانم|خاڵەکانی|خاڵی',
  complete: 'complete my cart|إكمال سلتي|أكمل سلتي|سەبەتەکەم تەواو',
  payment: [
    'pay|payment|money safe|by card|credit card|cash|visa',
    'أدفع|الدفع|ندفع|بطاقة|ماستر كارد|كاش|نقداً',
    'پارە بدەم|پارەدان|چۆن پارە|بە کارت|کاش|بە کاش',
  ],
  deliveryFee: [
    'free delivery|delivery fee|delivery cost|delivery price|how much is delivery|how long does delivery take|how long|do you deliver|deliver to|minimum order|why is delivery|about delivery',
    'توصيل مجاني|أجرة التوصيل|سعر التوصيل|شكد التوصيل|كم التوصيل|بيش التوصيل|كم يطول|شكد يطول|توصلون|يوصل|أقل مبلغ',
    'گەیاندنی بێبەرامبەر|کرێی گەیاندن|گەیاندن بە چەندە|گەیاندن چەندە|چەند دەخایەنێت|چەند دەخایەنێ|دەگەیەنن|دەیگەیەنن|کەمترین بڕی داواکاری',
  ],
  account:
    'my account|account|register my restaurant|register my business|my phone number|my number|my name|password|login|حسابي|اسجل مطعمي|رقمي|اسمي|هەژمارەکەم|تۆمار بکەم|ژمارەکەم|ناوم',
  address: 'my address|address|عنواني|العنوان|ناونیشانم|ناونیشانەکەم|ناونیشان',
  /** Nothing that a menu has, but what other businesses do. */
  service: [
    'haircut|barber|hairdresser|salon|dentist|doctor|clinic|car wash|gym|plumber|electrician|mechanic|taxi|hotel|appointment|book a table|reserve|reservation',
    'حلاق|حلاقة|صالون|طبيب أسنان|طبيب|دكتور|عيادة|غسيل سيارات|غسل سيارات|جيم|سباك|كهربائي|ميكانيكي|تكسي|فندق|موعد|حجز|أحجز',
    'سەرتاش|ساڵۆن|دکتۆری ددان|پزیشکی ددان|پزیشک|دکتۆر|کلینیک|شۆردنی ئۆتۆمبێل|جیم|کارەباچی|تەکسی|هوتێل|نۆرە|حجز',
  ],
  cook: 'cook|recipe|ingredients|أطبخ|اطبخ|طبخ|وصفة|مكونات|لێ بنێم|لێنان|چێشت لێ',
  popular:
    'popular businesses|popular places|best places|أشهر الأنشطة|أشهر الأماكن|بزنسە بەناوبانگەکان|شوێنە بەناوبانگەکان',
  thanks: [
    'thanks|thank you|thx|ty|great|perfect|love you|bye|goodbye|good night',
    'شكرا|شكراً|ممتاز|مشكور|تسلم|احبك|عاشت ايدك|مع السلامة|تصبح على خير',
    'سوپاس|دەستت خۆش|زۆر باشە|خۆشم دەوێیت|خواحافیز|شەوشاد|شەو باش',
  ],
  greeting: [
    'hi|hello|hey|good morning|good evening|how are you|how are u|who are you|who made you|are you a robot|what can you do|ziruzi|dudu|help|salam|choni|slaw|shlonak|shlonich|shaku maku|marhaba',
    'من أنت|منو أنت|ماذا تستطيع أن تفعل|شنو تسوي|زيروزي|دودو|مرحبا|مرحباً|أهلا|هلا|السلام عليكم|هلو|شلونك|كيف الحال|كيفك|شكو ماكو|صباح الخير|مساء الخير|ساعدني|مساعدة',
    'تۆ کێیت|چی دەزانیت|زیروزی|دودو|سڵاو|بەیانی باش|ئێوارە باش|چۆنی|چۆنیت|یارمەتی',
  ],
  cart: 'my cart|the cart|سلتي|السلة|سەبەتەکەم|سەبەتەکەمدایە|سەبەتە',
};

/**
 * Comes from the keys, so a new list above extends the type as well. Object.entries gives keys as
 * plain strings, which is why the cast below is needed. "Yes" and "no" also have answers in
 * errandAnswers.ts but no phrases here, so they aren't part of this type and no pattern below can
 * yield them.
 */
export type Errand = keyof typeof WORDS;

/** What is said besides the thing itself. The first of them that is found in a question counts. */
export const ERRANDS = Object.entries(WORDS).map(([errand, words]) => ({
  errand: errand as Errand,
  pattern: wordPattern([words].flat().join('|')),
}));
