import { wordPattern } from './words';

/** What is said besides the thing itself. The first of them that is found in a question counts. */
export const ERRANDS = Object.entries({
  english: 'speak english|in english|بالانجليزي|بالانكليزية|احكي انكليزي|بە ئینگلیزی',
  arabic: 'speak arabic|in arabic|تكلم عربي|احكي عربي|بالعربي|بالعربية|بە عەرەبی',
  kurdish: 'speak kurdish|in kurdish|تكلم كردي|بالكردي|بالكردية|بە کوردی',
  support:
    'help with my order|cancel my order|talk to support|complaint|إلغاء طلبي|ألغي طلبي|داواکارییەکەم هەڵبوەشێنەوە|مساعدة بخصوص|تواصل مع الدعم|شكوى|پێویستم بە یارمەتییە|پشتگیری|سکاڵا',
  reorder:
    'reorder|order again|same as last time|my last order|أعد طلبي|اطلب مرة أخرى|نفس الطلب|طلبي الأخير|دووبارە بکەرەوە|دووبارە داوای|دوایین داواکاریم|هەمان داواکاری',
  order:
    'my order|my orders|where is my order|track order|طلبي|طلباتي|وين الطلب|داواکارییەکەم|داواکارییەکانم|داواکاریم',
  points: 'points|cashback|نقاط|نقطة|نقاطي|خاڵ|خاڵم|خاڵەکانم|خاڵەکانی|خاڵی',
  complete: 'complete my cart|إكمال سلتي|أكمل سلتي|سەبەتەکەم تەواو',
  cart: 'my cart|the cart|سلتي|السلة|سەبەتەکەم|سەبەتەکەمدایە|سەبەتە',
  cook: 'cook|recipe|ingredients|أطبخ|اطبخ|طبخ|وصفة|مكونات|لێ بنێم|لێنان|چێشت لێ',
  popular:
    'popular businesses|popular places|best places|أشهر الأنشطة|أشهر الأماكن|بزنسە بەناوبانگەکان|شوێنە بەناوبانگەکان',
  thanks: 'thanks|thank you|great|شكرا|شكراً|ممتاز|مشكور|تسلم|سوپاس|دەستت خۆش|زۆر باشە',
  greeting:
    'hi|hello|hey|good morning|good evening|how are you|who are you|what can you do|من أنت|ماذا تستطيع أن تفعل|شنو تسوي|تۆ کێیت|چی دەزانیت|مرحبا|مرحباً|أهلا|السلام عليكم|هلو|شلونك|صباح الخير|مساء الخير|سڵاو|بەیانی باش|ئێوارە باش|چۆنی',
}).map(([errand, words]) => ({ errand: errand as Errand, pattern: wordPattern(words) }));

export type Errand =
  | 'english'
  | 'arabic'
  | 'kurdish'
  | 'support'
  | 'reorder'
  | 'order'
  | 'points'
  | 'complete'
  | 'cart'
  | 'cook'
  | 'popular'
  | 'thanks'
  | 'greeting';

/** What narrows or sorts an answer. */
export const CONDITIONS = {
  isOpen: wordPattern(
    'open now|open|now|still delivering|مفتوح الآن|مفتوح|مفتوحة|الآن|هسه|کراوەیە|کراوە|کراون|ئێستا',
  ),
  isDiscounted: wordPattern(
    'discount|discounts|discounted|deal|deals|offer|offers|on sale|عرض|عروض|خصم|تخفيض|تخفيضات|ئۆفەر|ئۆفەرەکان|داشکاندن|داشکاندنێک|داشکاندنەکانی',
  ),
  isCheap: wordPattern(
    'cheap|cheaper|cheapest|cheaper options|رخيص|رخيصة|أرخص|خيارات أرخص|هەرزان|هەرزانم|هەرزانتر|هەرزانترین|هەڵبژاردەی هەرزانتر',
  ),
  isMore: wordPattern('more|show more|عرض المزيد|المزيد|غيرها|زیاتر|زیاتر پیشان بدە'),
};

/** Things that no menu calls by these words; `finds` looks at the English names. */
export const NOTIONS = [
  { words: 'بركر|برجر|همبركر|همبرغر|همبرجر', finds: /burger/ },
  {
    words: 'sweet|sweets|dessert|desserts|حلو|حلوى|حلويات|شیرین|شیرینی|شتێکی شیرین|شتی شیرین',
    finds:
      /cake|baklava|kunafa|basbousa|ice cream|doughnut|waffle|custard|cookies|turkish delight|manna|chocolate|kleicha|lollipop/,
  },
  {
    words:
      'drink|drinks|something to drink|مشروب|مشروباً|مشروبات|خواردنەوە|خواردنەوەیەک|خواردنەوەکان',
    finds: /drinks|juice|cola|lemonade|ayran|^water|iced|milkshake/,
  },
  {
    words: 'spicy|حار|حارة|توون|تیژ',
    finds: /spicy|spiced|chilli|hot sauce|pepperoni/,
  },
  {
    words: 'healthy|diet|light|صحي|دايت|خفيف|تەندروست|دایەت|سووک',
    finds: /salad|bowl|calories|green|avocado|fattoush|tabbouleh|lentil/,
  },
  {
    words: 'vegetarian|vegan|without meat|نباتي|بدون لحم|ڕووەکی|بێ گۆشت',
    finds: /falafel|hummus|salad|vegetable|garden|margherita|lentil|cheese|fattoush|tabbouleh/,
  },
  {
    words: 'breakfast|breakfast ideas|فطور|ريوك|نانی بەیانی|بەیانی',
    finds: /breakfast|eggs|gaymar|pancake|croissant|samoon,|cheese pie/,
  },
  {
    words: 'lunch|غداء|غدا|نانی نیوەڕۆ|نیوەڕۆ',
    finds: /from the charcoal|mixed grill|tikka|kebab|rice|masgouf|burgers|pizza/,
  },
  {
    words: 'dinner|عشاء|عشا|نانی ئێوارە|ئێوارە',
    finds: /from the charcoal|mixed grill|tikka|kebab|burgers|pizza|wraps|soup/,
  },
  {
    words:
      'late night snack|late night|snack|وجبة آخر الليل|آخر الليل|وجبة خفيفة|خواردنی درەنگانی شەو|درەنگانی شەو|سناک',
    finds: /wraps|burgers|fries|pizza|hot dog|shawarma|falafel/,
  },
  {
    words: 'food|eat|meal|طعام|أكل|آكل|وجبة|خواردن|خواردنی',
    finds: /from the charcoal|mixed grill|kebab|burgers|pizza|wraps|rice/,
  },
].map(({ words, finds }) => ({ pattern: wordPattern(words), finds }));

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
      'market|markets|supermarket|grocery|ماركت|سوبرماركت|بقالة|مارکێت|مارکێتەکان',
    ),
  },
  {
    sector: 'restaurant' as const,
    pattern: wordPattern('restaurant|restaurants|مطعم|مطاعم|ڕێستۆرانت|ڕێستۆرانتەکان|چێشتخانە'),
  },
  {
    sector: 'cafe' as const,
    pattern: wordPattern('cafe|cafes|coffee shop|مقهى|مقاهي|كافيه|کافێ|کافێکان|چایخانە'),
  },
];

/** Sold by markets for the kitchen and by others with a meal, so that alone they are unclear. */
export const UNCLEAR = wordPattern(
  'water|tea|coffee|milk|juice|cola|bread|rice|honey|chicken|ماء|ماي|شاي|قهوة|حليب|عصير|كولا|خبز|رز|عسل|دجاج|ئاو|چا|قاوە|شیر|شەربەت|کۆلا|نان|برنج|هەنگوین|مریشک',
);

export const ADD_TO_CART = wordPattern(
  'add|put into my cart|add to cart|أضف|ضيف|ضيفلي|أضف إلى السلة|زیاد بکە|زیادی بکە|بیخە سەبەتە',
);

/** What carries a question and says nothing about its answer. */
export const FILLERS = wordPattern(
  [
    'i|a|an|the|bring|could|can|you|do|how|many|much|and|or|of|for|in|at|on|with|to|me|my|please|some|something|any|anything|want|need|like|would|give|get|find|show|have|there|is|are|what|whats|s|good|best|ideas|options|near|under|below|less than|up to|from|iqd|dinar|dinars|people|persons|person|tonight|today|items|delivered|size',
    'أنا|أريد|اريد|ابي|بدي|أحتاج|محتاج|شي|شيء|في|من|على|مع|لي|لنا|أعطني|انطيني|جيبلي|عندك|عندكم|هل|ما|ماذا|شنو|كم|توجد|يوجد|لو سمحت|رجاء|رجاءً|تحت|أقل من|دينار|أشخاص|شخص|نفرات|اليوم|الليلة|أفكار|خيارات|أصناف|اعرض|أو|و|طيب|أضف',
    'من|دەمەوێت|دەوێت|ئەمەوێ|پێویستم|پێویستمە|بە|بۆ|لە|لەگەڵ|و|یان|هەیە|چی|چ|باشە|تکایە|بدە|پێم|شتێک|شتێکی|کەمتر|خوار|دینار|کەس|ئەمڕۆ|ئەمشەو|بیرۆکە|هەڵبژاردەی|پیشان|زیاد|بکە|بەردەست',
  ].join('|'),
);
