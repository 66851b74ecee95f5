/*
 * Sorts the words of three languages into lists, as patterns with which understand takes a
 * question apart. wordPattern respells each list with toWords, so the patterns fit only text spelt
 * that way, with a blank before and behind each word. understand removes most of what it
 * recognises before it tries the next list, so its order decides who gets a word that stands in
 * two of them. The patterns are global and shared by all questions: replace, search and matchAll
 * start afresh each time, but test or exec would remember where the last match ended and miss
 * words.
 */
import { toWords, wordPattern } from './words';

/** What narrows or sorts an answer. */
export const CONDITIONS = {
  isOpen: wordPattern(
    'right now|open now|open|now|still delivering|مفتوح الآن|مفتوح|مفتوحة|مفتوحين|فاتح|فاتحة|فاتحين|الآن|هسه|هسة|کراوەیە|کراوە|کراون|ئێستا',
  ),
  isDiscounted: wordPattern(
    'discount|discounts|discounted|deal|deals|offer|offers|on sale|coupon|promo code|عرض|عروض|خصم|خصومات|تخفيض|تخفيضات|كوبون|كود خصم|ئۆفەر|ئۆفەرەکان|ئۆفەری|داشکاندن|داشکاندنێک|داشکاندنەکانی|کۆدی داشکاندن',
  ),
  isCheap: wordPattern(
    'not expensive|too expensive|no money|not much money|expensive|cheap|cheaper|cheapest|cheaper options|رخيص|رخيصة|أرخص|غالي|ما عندي فلوس|خيارات أرخص|هەرزان|هەرزانم|هەرزانتر|هەرزانترین|گرانە|پارەم نییە|پارەم زۆر نییە|هەڵبژاردەی هەرزانتر',
  ),
  isMore: wordPattern(
    'more|show more|something else|anything else|what else|another one|dont like it|dont like this|عرض المزيد|المزيد|غيرها|غيره|غير شي|شي ثاني|ما عجبني|زیاتر|زیاتر پیشان بدە|شتی تر|شتێکی تر|بەدڵم نییە',
  ),
};

/** Who it is for says what comes first, and leaves nothing out. */
export const FOR_CHILDREN = {
  pattern: wordPattern(
    'for kids|kids|for children|children|child|للأطفال|أطفال|الأطفال|لابني|لبنتي|للجهال|بۆ منداڵ|منداڵ|منداڵان|منداڵەکانم',
  ),
  finds: /ice cream|cupcake|doughnut|pancake|waffle|milkshake|lollipop|fries|margherita/,
};

/** Where it shall come from. Alone, such a word asks for the places themselves. */
export const SECTORS = [
  {
    sector: 'market' as const,
    pattern: wordPattern(
      'market|markets|supermarket|grocery|groceries|ماركت|سوبرماركت|بقالة|أسواق|مارکێت|مارکێتەکان|سوپەرمارکێت',
    ),
  },
  {
    sector: 'restaurant' as const,
    pattern: wordPattern(
      'restaurant|restaurants|مطعم|مطاعم|ڕێستۆرانت|ڕێستۆرانتەکان|ڕێستۆرانتەکانی|چێشتخانە',
    ),
  },
  {
    sector: 'cafe' as const,
    pattern: wordPattern(
      'cafe|cafes|coffee shop|coffee shops|مقهى|مقاهي|كافيه|كافيهات|کافێ|کافێکان|کافێیەکان|کافێیەکانی|چایخانە',
    ),
  },
];

/** Asks where, and not what. */
export const PLACES = wordPattern(
  [
    'where|place|places|business|businesses|shop|shops|store|stores',
    'وين|أين|مكان|أماكن|محل|محلات|متجر|متاجر',
    'کوێ|لە کوێ|کوا|شوێن|شوێنێک|شوێنەکان|دوکان|دوکانەکان|بزنس|بزنسەکان',
  ].join('|'),
);

/** Sold by markets for the kitchen and by others with a meal, so that alone they are unclear. */
export const UNCLEAR = wordPattern(
  'water|tea|coffee|milk|juice|cola|coke|pepsi|bread|rice|honey|chicken|ماء|ماي|مي|شاي|چاي|قهوة|گهوة|حليب|عصير|كولا|بيبسي|ببسي|خبز|رز|تمن|عسل|دجاج|ئاو|چا|قاوە|شیر|شەربەت|کۆلا|پێپسی|نان|برنج|هەنگوین|مریشک',
);

/** Alone, these are for the kitchen. */
export const GROCERIES = wordPattern(
  [
    'eggs|egg|tomatoes|tomato|onions|onion|potatoes|potato|cucumber|cucumbers|garlic|vegetables|fruit|fruits|apples|bananas|oranges|sugar|salt|oil|flour|kg',
    'بيض|طماطم|طماطة|بصل|بطاطا|بتيتة|خيار|ثوم|خضار|خضروات|فواكه|تفاح|موز|برتقال|سكر|ملح|زيت|طحين|كيلو',
    'هێلکە|تەماتە|پیاز|پەتاتە|خەیار|سیر|سەوزە|میوە|سێو|مۆز|پرتەقاڵ|شەکر|خوێ|ڕۆن|ئارد|کیلۆ',
  ].join('|'),
);

/** Dialect for what menus write otherwise. */
export const DIALECT = [
  ['مي|ماي|ميه', 'ماء'],
  ['تمن', 'رز'],
  ['گهوة|نسكافيه', 'قهوة'],
  ['طماطة', 'طماطم'],
  ['بتيتة', 'بطاطا'],
  ['خضروات', 'خضار'],
  ['chai|chaye|karak', 'tea'],
].map(([words, written]) => ({ pattern: wordPattern(words!), written: toWords(written!) }));

/** What a picture says in one letter. */
export const PICTURES: Record<string, string> = {
  '🍕': 'pizza',
  '🍔': 'burger',
  '🍟': 'fries',
  '🥙': 'shawarma',
  '🍗': 'chicken',
  '🐟': 'fish',
  '☕': 'coffee',
  '🥤': 'cola',
  '🍦': 'ice cream',
  '🍰': 'cake',
  '🎂': 'birthday cake',
  '💐': 'flowers',
  '🌹': 'flowers',
  '👍': 'thanks',
  '🙏': 'thanks',
  '❤': 'thanks',
};

/**
 * Taken out of the question before ERRANDS and FILLERS are tried. FILLERS has أضف too, and would
 * swallow it without a trace if it came first. “add it” loses “add” here, which sets isForCart,
 * and the “it” that is left goes to SHOWN_ONE, which sets isAboutShown. A word dropped from this
 * list can turn into something to look for: “add” is no filler, so it would end up among the
 * topics. The question hasn't been through toUsualForm yet, so endings aren't removed and each
 * form needs its own entry, as with ضيف and ضيفلي.
 */
export const ADD_TO_CART = wordPattern(
  'add|put into my cart|add to cart|to my cart|to my order|أضف|ضيف|ضيفلي|أضف إلى السلة|للسلة|إلى السلة|زیاد بکە|زیادی بکە|بیخە سەبەتە|بخە سەبەتەکەم|بخە سەبەتە',
);

/** Something that the last answer showed. */
export const SHOWN_ONE = wordPattern(
  [
    'it|this|that|this one|that one|first one|the first one|second one|the second one|third one|the third one|last one|the last one',
    'هذا|هذه|هاي|الأول|الأولى|الثاني|الثانية|الثالث|الأخير',
    'ئەمە|ئەوە|یەکەم|یەکەمیان|دووەم|دووەمیان|سێیەم|کۆتاییان',
  ].join('|'),
);

/** Answers to what the assistant has asked. */
export const YES = wordPattern('yes|yeah|yep|ok|okay|sure|نعم|اي|إي|تمام|أكيد|ماشي|بەڵێ|ئا|باشە');
/**
 * Counts as an answer only when nothing else was said. “no” leaves nothing behind and gives 'no',
 * and so does “no nope”, because a match ends before the blank that the next word needs. “no
 * onions” leaves “onions”, so it is no answer, and WITHOUT can later read it as something
 * unwanted. YES is tried first and would win a word that stood in both lists; “ok no” is neither,
 * since each list leaves the other's word. When an answer is found, ERRANDS isn't tried at all.
 * “nothing” needs its own entry, as “no” matches whole words only.
 */
export const NO = wordPattern('no|nope|nothing|not that|لا|لأ|ما أريد|نا|نەخێر|نامەوێت');

/** Ends with the word for what isn't wanted. Without meat is a notion of its own. */
export const WITHOUT = wordPattern(
  'without|with no|but no|no|not too|not|allergic to|بدون|بلا|مو|حساسية من|بێ|حساسیەتم لە',
  ' (?!(?:meat|لحم|كوشت) )(\\S+)',
);

/** What carries a question and says nothing about its answer. */
export const FILLERS = wordPattern(
  [
    'no|i|im|am|we|us|our|a|an|the|which|all|should|when|time|late|right|top|rated|new|feel|this|that|it|its|you|do|does|how|many|much|and|or|of|for|in|at|on|with|to|me|my|please|pls|some|something|any|anything|idk|want|wanna|need|like|would|could|can|bring|give|get|find|show|have|there|is|are|what|whats|s|good|best|nice|fresh|ideas|options|near|near me|under|below|less|less than|up to|from|iqd|dinar|dinars|dollar|dollars|people|persons|person|tonight|today|todays|tomorrow|items|delivered|size|suggest|recommend|surprise|order|halal|price|cost|costs|buy|deliver|delivers|delivery|anyone|somebody|who|house|hour|menu|one|schedule|tell|hurry|wife|husband|mom|mother|bo|kas|arid|areed|ariid',
    'أنا|اني|إحنا|شكو|اكو|شو|منو|مني|يمي|أقرب|قريبة|أحسن|أفضل|جديد|يا|كل|هناك|شنهو|شتنصح|شتنصحني|تنصحني|أريد|اريد|ابي|بدي|أحتاج|محتاج|شي|شيء|أي|في|من|على|مع|ويه|لي|لنا|أعطني|انطيني|جيبلي|عندك|عندكم|هل|ما|ماذا|شنو|كم|سعر|شكد|بيش|توجد|يوجد|لو سمحت|رجاء|رجاءً|بلا زحمة|تحت|أقل|أقل من|دينار|دولار|أشخاص|شخص|نفر|نفرات|اليوم|الليلة|باچر|لباچر|قريب|ماكو|منيو|توصيل|رمضان|أفكار|خيارات|أصناف|اعرض|أو|و|طيب|خوش|أضف|اقترح|تقترح|اقترح علي|تنصح|اطلب|اطلبلي|لزوجتي|لأمي|مقاس|بطل|شوية|هو|هي|هواي|كلش',
    'من|ئێمە|باشترین|نزیکترین|تازە|نوێ|کام|کامە|کامەیە|کامیان|هەموو|دەکەیت|دەکەن|دەمەوێت|دەمەوێ|دەوێت|دەوێ|ئەمەوێ|پێویستم|پێویستمە|بە|بۆ|لە|لەگەڵ|و|یان|هەیە|چی|چ|هەر|باشە|خۆش|شتێکی خۆش|تکایە|بدە|بکەم|پێم|شتێک|شتێکی|کەمتر|نرخ|نرخی|چەندە|خوار|دینار|دۆلار|کەس|ئەمڕۆ|ئەمشەو|سبەی|داوا|نزیک|مێنیو|گەیاندن|بیرۆکە|هەڵبژاردەی|پیشان|پێشنیار|زیاد|بکە|بەردەست|ژنەکەم|دایکم|تۆزێک|چییە|زۆر',
  ].join('|'),
);
