/*
 * Holds the assistant's replies in English, Arabic and Kurdish and turns one of them into a
 * finished line for the customer. Two tables are built with the same helper, so an entry has all
 * three languages or doesn't compile. The replies stay private and leave only through say, which
 * picks the language and fills the braces; the words a customer can press are exported as they are
 * and have no braces to fill. The key types are derived from the tables, so a new entry is a valid
 * name at once. No state is shared, and calls can come in any order.
 */
import type { Language, Texts } from '../records';

/**
 * Only the order tells the languages apart: all three are plain strings, so two swapped arguments
 * compile and the customer reads the wrong language. Each translation needs the same names in
 * braces, but not at the same place: waiting has {business} first in English and {order} first in
 * Arabic and Kurdish, and say fills both from one set of values. The return type Texts is what
 * lets say pick a translation by its Language.
 */
const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

/** What the assistant says. Names and amounts stand in {braces}. */
const SENTENCES = {
  greeting: text(
    'Hi {name}! Tell me a dish, a price or a city, and I’ll look it up in the menus.',
    'أهلاً {name}! اذكر لي طبقاً أو سعراً أو مدينة، وسأبحث لك في المنيوهات.',
    'سڵاو {name}! ناوی خواردنێک، نرخێک یان شارێکم پێ بڵێ، لە مێنیوەکاندا بۆت دەگەڕێم.',
  ),
  thanks: text(
    'You’re welcome. Enjoy it!',
    'على الرحب والسعة، بالعافية!',
    'شایانی نییە، نۆشی گیانت بێت!',
  ),
  items: text('This is what I found for you.', 'هذا ما وجدته لك.', 'ئەمانەم بۆ دۆزیتەوە.'),
  cheapest: text('These cost the least.', 'هذه أرخص الخيارات.', 'ئەمانە هەرزانترینن.'),
  discounted: text(
    'These cost less today.',
    'هذه عليها تخفيض اليوم.',
    'ئەمانە ئەمڕۆ داشکاندنیان لەسەرە.',
  ),
  forPeople: text(
    'For {people} people, choose the largest size, or take two.',
    'لعدد {people} أشخاص، اختر الحجم الأكبر أو خذ اثنين.',
    'بۆ {people} کەس، گەورەترین قەبارە هەڵبژێرە یان دوو دانە وەربگرە.',
  ),
  allClosed: text(
    'These fit, but their places are closed now.',
    'هذه تناسبك، لكن أماكنها مغلقة الآن.',
    'ئەمانە گونجاون، بەڵام شوێنەکانیان ئێستا داخراون.',
  ),
  tooDear: text(
    'Nothing of it costs less than {price}. These come closest.',
    'لا يوجد منه ما هو أقل من {price}. هذه أقرب الخيارات.',
    'هیچیان لە خوار {price} نین. ئەمانە نزیکترینن.',
  ),
  noDiscount: text(
    'None of it costs less today, but this is there.',
    'لا تخفيض عليه اليوم، لكن هذا متوفر.',
    'ئەمڕۆ داشکاندنی لەسەر نییە، بەڵام ئەمانە هەن.',
  ),
  noMore: text('That was all I found.', 'هذا كل ما وجدته.', 'ئەوە هەموو ئەوە بوو کە دۆزیمەوە.'),
  notInCity: text(
    'There is nothing like that in {city} yet. These are from other cities.',
    'لا يوجد شيء كهذا في {city} بعد. هذه من مدن أخرى.',
    'هێشتا شتێکی وا لە {city} نییە. ئەمانە لە شارەکانی ترن.',
  ),
  nothing: text(
    'I found nothing for “{question}”. I know the menus, your orders and your points. Try “kebab in Erbil under 10,000”.',
    'لم أجد شيئاً لـ «{question}». أعرف المنيوهات وطلباتك ونقاطك. جرّب «كباب في أربيل تحت 10,000».',
    'بۆ «{question}» هیچم نەدۆزییەوە. مێنیوەکان، داواکارییەکانت و خاڵەکانت دەزانم. «کەباب لە هەولێر لە خوار 10,000» تاقی بکەرەوە.',
  ),
  businesses: text(
    'These places fit. Open ones come first.',
    'هذه الأماكن تناسبك، والمفتوحة منها أولاً.',
    'ئەم شوێنانە گونجاون، کراوەکان لە پێشەوەن.',
  ),
  popular: text(
    'People like these places best.',
    'هذه الأماكن هي الأحب إلى الزبائن.',
    'کڕیاران ئەم شوێنانەیان لە هەمووان زیاتر بەدڵە.',
  ),
  fromWhere: text(
    'Do you want it from a market for home, or from a restaurant with food?',
    'هل تريده من الماركت للبيت، أم من مطعم مع الطعام؟',
    'لە مارکێت بۆ ماڵەوەت دەوێت، یان لە ڕێستۆرانت لەگەڵ خواردن؟',
  ),
  proposal: text(
    'Shall I put this into your cart?',
    'هل أضيف هذا إلى سلتك؟',
    'ئەمە بخەمە ناو سەبەتەکەت؟',
  ),
  cart: text('This is your cart.', 'هذه سلتك.', 'ئەمە سەبەتەکەتە.'),
  emptyCart: text(
    'Your cart is empty. Ask me for something tasty.',
    'سلتك فارغة. اطلب مني شيئاً لذيذاً.',
    'سەبەتەکەت بەتاڵە. داوای شتێکی بەتامم لێ بکە.',
  ),
  complements: text(
    'This goes well with what is in your cart.',
    'هذا يناسب ما في سلتك.',
    'ئەمانە لەگەڵ ئەوەی لە سەبەتەکەتدایە دەگونجێن.',
  ),
  points: text(
    'You have {points} Zez Points.',
    'رصيدك من نقاط زيز: {points}.',
    'خاڵەکانی زێزت: {points}.',
  ),
  noOrder: text(
    'You have no order on its way.',
    'ليس لديك طلب قيد التنفيذ.',
    'هیچ داواکارییەکت لە ڕێگادا نییە.',
  ),
  neverOrdered: text(
    'You have not ordered yet. Tell me what you feel like.',
    'لم تطلب شيئاً بعد. أخبرني بما تشتهيه.',
    'هێشتا هیچت داوا نەکردووە. پێم بڵێ دڵت چی دەخوازێت.',
  ),
  lastOrder: text(
    'This is what you ordered last from {business}.',
    'هذا آخر ما طلبته من {business}.',
    'ئەمە دوایین داواکاریتە لە {business}.',
  ),
  waiting: text(
    '{business} has your order {order} and will confirm it soon.',
    'طلبك {order} لدى {business}، وسيؤكده قريباً.',
    'داواکاریی {order} گەیشتووەتە {business} و بەم زووانە پەسەند دەکرێت.',
  ),
  preparing: text(
    '{business} is preparing your order {order}.',
    '{business} يجهّز طلبك {order} الآن.',
    '{business} داواکاریی {order} ئامادە دەکات.',
  ),
  onTheWay: text(
    'Your order {order} from {business} is on its way to you.',
    'طلبك {order} من {business} في الطريق إليك.',
    'داواکاریی {order} لە {business} لە ڕێگادایە بۆ لات.',
  ),
  delivered: text(
    'Your order {order} from {business} has been delivered.',
    'تم توصيل طلبك {order} من {business}.',
    'داواکاریی {order} لە {business} گەیەندرا.',
  ),
  rejected: text(
    'Your order {order} from {business} was rejected. Your orders say why.',
    'طلبك {order} من {business} مرفوض. تجد السبب في طلباتك.',
    'داواکاریی {order} لە {business} ڕەتکرایەوە. هۆکارەکەی لە داواکارییەکانتدا نووسراوە.',
  ),
  unknownOrder: text(
    'You have no order {order}.',
    'ليس لديك طلب بالرقم {order}.',
    'هیچ داواکارییەکت بە ژمارەی {order} نییە.',
  ),
  support: text(
    'Our team helps with that. Open your profile and choose support.',
    'فريقنا يساعدك في ذلك. افتح ملفك الشخصي واختر الدعم.',
    'تیمەکەمان یارمەتیت دەدات. پڕۆفایلەکەت بکەرەوە و پشتگیری هەڵبژێرە.',
  ),
  sorry: text(
    'I’m sorry about that. Our team puts it right: open your profile and choose support.',
    'أعتذر عن ذلك. فريقنا يحل المشكلة: افتح ملفك الشخصي واختر الدعم.',
    'داوای لێبوردن دەکەم. تیمەکەمان چارەسەری دەکات: پڕۆفایلەکەت بکەرەوە و پشتگیری هەڵبژێرە.',
  ),
  payment: text(
    'You pay in cash when your order arrives.',
    'تدفع نقداً عند استلام الطلب.',
    'کاتێک داواکارییەکەت دەگات، بە کاش پارە دەدەیت.',
  ),
  deliveryFee: text(
    'That depends on the place and on your address. You see it before you order.',
    'يعتمد ذلك على المكان وعلى عنوانك. ستراه قبل أن تطلب.',
    'ئەوە لەسەر شوێنەکە و ناونیشانەکەت دەوەستێت. پێش داواکردن دەیبینیت.',
  ),
  address: text(
    'You choose the address when you order. Your profile has all of them.',
    'تختار العنوان عند الطلب. وتجد كل عناوينك في ملفك الشخصي.',
    'لە کاتی داواکردندا ناونیشان هەڵدەبژێریت. هەموو ناونیشانەکانت لە پڕۆفایلەکەتدان.',
  ),
  account: text(
    'You find that in your profile.',
    'تجد ذلك في ملفك الشخصي.',
    'ئەوە لە پڕۆفایلەکەتدا دەدۆزیتەوە.',
  ),
  service: text(
    'I only know what can be delivered. On the home screen you find places by category, also for appointments.',
    'أعرف فقط ما يمكن توصيله. في الشاشة الرئيسية تجد الأماكن حسب الفئة، وللمواعيد أيضاً.',
    'من تەنیا ئەوە دەزانم کە دەگەیەنرێت. لە پەڕەی سەرەکیدا شوێنەکان بەپێی هاوپۆل دەدۆزیتەوە، بۆ نۆرەش.',
  ),
  onCards: text(
    'The price stands on each card. Press the button of the one you like.',
    'السعر مكتوب على كل بطاقة. اضغط على زر ما يعجبك.',
    'نرخەکە لەسەر هەر کارتێک نووسراوە. دوگمەی ئەوەی بەدڵتە دابگرە.',
  ),
  pressToAdd: text(
    'Then press “Add to cart”.',
    'اضغط إذن على «أضف إلى السلة».',
    'کەواتە دوگمەی زیادکردن بۆ سەبەتە دابگرە.',
  ),
  whichLanguage: text('Which language do you like best?', 'أي لغة تفضّل؟', 'کام زمانەت پێ باشترە؟'),
  whatElse: text('All right. What can I look for?', 'حسناً. عمّ أبحث لك؟', 'باشە. بۆ چی بگەڕێم؟'),
  language: text('I speak English now.', 'أتحدث العربية الآن.', 'ئێستا بە کوردی قسە دەکەم.'),
  whatToCook: text('What shall we cook?', 'ماذا نطبخ؟', 'چی لێ بنێین؟'),
  whatIsMissing: text(
    'For {recipe}: what do you still need?',
    'لتحضير {recipe}: ماذا ينقصك؟',
    'بۆ {recipe}: چیت کەمە؟',
  ),
  ingredients: text(
    'This is what the markets have for {recipe}.',
    'هذا ما لدى الماركتات لتحضير {recipe}.',
    'ئەمە ئەوەیە کە مارکێتەکان بۆ {recipe} هەیانە.',
  ),
};

/**
 * A misspelt or removed sentence stops its callers at compile time. The type doesn't tell which
 * values a sentence needs: say('notInCity', 'en') compiles too, and the customer reads “There is
 * nothing like that in  yet.” with a gap where the city belongs. Whoever puts a new name in braces
 * into a sentence must therefore look up its callers by hand. Annotating SENTENCES as a
 * Record<string, Texts> would widen this to any string and lose the check.
 */
export type Sentence = keyof typeof SENTENCES;

/** What a customer can say next with a press. The assistant understands it as it does typed words. */
export const WORDS_OF = {
  eat: text('Something to eat', 'شيء للأكل', 'شتێک بۆ خواردن'),
  popular: text('Popular places', 'أشهر الأماكن', 'شوێنە بەناوبانگەکان'),
  deals: text('Today’s discounts', 'تخفيضات اليوم', 'داشکاندنەکانی ئەمڕۆ'),
  english: text('Speak English', 'Speak English', 'Speak English'),
  arabic: text('تكلم عربي', 'تكلم عربي', 'تكلم عربي'),
  kurdish: text('بە کوردی', 'بە کوردی', 'بە کوردی'),
  reorder: text('Reorder my last order', 'أعد طلبي الأخير', 'دوایین داواکاریم دووبارە بکەرەوە'),
};

/**
 * The key 'popular' is in Sentence as well, where it names a different text, so the compiler can't
 * notice when that one is used for the wrong table. The words behind these keys must stay within
 * what the vocabulary knows: “Today’s discounts” has “discounts” from CONDITIONS.isDiscounted and
 * “todays” from FILLERS, and a synonym that no list has would be looked up as a dish. The three
 * language choices read the same in all languages, so that customers recognise their own whichever
 * one is on.
 */
export type NextStep = keyof typeof WORDS_OF;

/**
 * Each {name} is looked up in values and written with String, so 10000 comes out as “10000”;
 * separators have to be in the value already. The ?? replaces only what is missing or null: with
 * points 0 the customer reads “You have 0 Zez Points.”, where || would leave a gap. A function
 * does the replacing, so a $ in the customer's own {question} has no special meaning, and braces
 * inside a value stay as they are, because replaced text isn't searched again.
 */
export const say = (
  sentence: Sentence,
  language: Language,
  values: Record<string, string | number> = {},
) =>
  SENTENCES[sentence][language].replace(/\{(\w+)\}/g, (_, name: string) =>
    String(values[name] ?? ''),
  );
