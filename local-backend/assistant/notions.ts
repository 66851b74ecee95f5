/*
 * Translates what people ask for into a search over English menu texts. Each entry of NAMES has
 * two sides: words to recognise in a question, in English, Arabic and Kurdish, and a regular
 * expression that picks the goods meant by them. NOTIONS compiles the first side into patterns for
 * scanning a question, while notion hands out one entry by its name. An Arabic question can find
 * goods this way without its words being compared with a menu, since rate in menuTexts tests finds
 * on English text.
 */
import { wordPattern } from './words';

/**
 * The scoring in rate decides how finds has to be written. Texts are lowercased before the test,
 * so a capital letter in the expression can't match. A hit in the item's name gives 3 points, and
 * one in the joined name, categories and description gives 2. On the name alone, /dress$/ wants a
 * name that ends so; in the joined text, $ is the end of the description. Keep the g flag off:
 * test would then go on from where the last hit ended, and miss items.
 */
interface Notion {
  /**
   * Alternatives divided by a bar, which wordPattern gets as one string with the languages mixed.
   * A phrase may stand beside its shorter form, as "birthday cake" beside "birthday". The long
   * lists of food and painkiller are arrays joined with a bar; without it, the last word of one
   * line and the first of the next would run into one.
   */
  words: string;
  /** Looks at the English names. */
  finds: RegExp;
  /** Is cooked, and not sold in a bag. */
  isMeal?: boolean;
  /** Says little beside anything else. */
  isVague?: boolean;
}

/** What people call by other names than menus do. */
const NAMES = {
  petFood: { words: 'pet food|أكل حيوانات|خواردنی ئاژەڵ', finds: /cat food|dog food|bird seed/ },
  catFood: {
    words: 'cat food|food for my cat|cat|cats|أكل قطط|قطة|قطتي|خواردنی پشیلە|پشیلە',
    finds: /cat food/,
  },
  dogFood: {
    words: 'dog food|food for my dog|my dog|أكل كلاب|كلب|كلبي|خواردنی سەگ|سەگەکەم',
    finds: /dog food/,
  },
  babyMilk: { words: 'baby milk|حليب أطفال|شیری منداڵ', finds: /baby milk/ },
  birthday: {
    words: 'birthday|birthday cake|عيد ميلاد|كيكة عيد ميلاد|لەدایکبوون|کێکی لەدایکبوون',
    finds: /birthday cake/,
  },
  lateSnack: {
    words:
      'late night snack|late night|snack|suhoor|وجبة آخر الليل|آخر الليل|وجبة خفيفة|سحور|خواردنی درەنگانی شەو|درەنگانی شەو|سناک|پارشێو',
    finds: /wraps|burgers|fries|pizza|hot dog|shawarma|falafel/,
    isMeal: true,
  },
  frozenPizza: { words: 'frozen pizza|بيتزا مجمدة|پیتزای بەستوو', finds: /pizza, / },
  pizza: { words: 'pizza|pizzas|بيتزا|پیتزا', finds: /pizza/, isMeal: true },
  burger: {
    words: 'burger|burgers|hamburger|بركر|برغر|برجر|همبركر|همبرغر|همبرجر|بەرگر|هەمبەرگر|بێرگەر',
    finds: /burger/,
  },
  friedChicken: {
    words:
      'fried chicken|crispy chicken|nuggets|kfc|دجاج مقلي|كنتاكي|ناكت|مریشکی سوورکراوە|کەنتاکی',
    finds: /crispy chicken|chicken wings/,
  },
  chips: { words: 'chips|crisps|جبس|شيبس|چپس', finds: /crisps|^fries/ },
  pasta: {
    words: 'pasta|macaroni|معكرونة|باستا|مەکەرۆنی|پاستا',
    finds: /spaghetti|macaroni|vermicelli/,
  },
  noodles: { words: 'noodles|indomie|اندومي|نودلز|ئیندۆمی', finds: /noodles/ },
  shawarma: { words: 'shawarma|gyros|doner|كص|شاورما|شاورمە', finds: /shawarma/ },
  cola: {
    words: 'cola|coke|coca cola|pepsi|كولا|كوكا كولا|بيبسي|ببسي|کۆلا|پێپسی|کۆکاکۆلا',
    finds: /cola$|cola,/,
  },
  iceCream: {
    words: 'ice cream|icecream|آيس كريم|دوندرمة|بوظة|ئایس کرێم|بەستەنی|دۆندرمە',
    finds: /ice cream/,
  },
  gaymar: { words: 'gaymar|geymar|قيمر|كاهي|قەیماخ|قیمەر', finds: /gaymar/ },
  sweets: {
    words: 'sweet|sweets|dessert|desserts|حلو|حلوى|حلويات|شیرین|شیرینی|شتێکی شیرین|شتی شیرین',
    finds:
      /cake|baklava|kunafa|basbousa|ice cream|doughnut|waffle|custard|cookies|turkish delight|manna|chocolate|kleicha|lollipop/,
  },
  icedCoffee: { words: 'iced coffee|قهوة باردة|قاوەی سارد', finds: /iced latte/ },
  coldDrink: {
    words: 'cold drink|something cold|شي بارد|شي يبرد|مشروب بارد|شتێکی سارد|خواردنەوەی سارد',
    finds: /iced|lemonade|cola|juice|milkshake|ayran/,
  },
  shake: { words: 'smoothie|milkshake|shake|كوكتيل|ميلك شيك|شەیک', finds: /shake/ },
  drinks: {
    words:
      'drink|drinks|something to drink|thirsty|عطشان|عطشانة|تینوومە|تینومە|تینوو|مشروب|مشروباً|مشروبات|خواردنەوە|خواردنەوەیەک|خواردنەوەکان',
    finds: /drinks|juice|cola|lemonade|ayran|\bwater(,|$)|iced|milkshake/,
  },
  spicy: { words: 'spicy|حار|حارة|توون|تیژ', finds: /spicy|spiced|chilli|hot sauce|pepperoni/ },
  healthy: {
    words: 'healthy|diet|light|low calorie|صحي|دايت|ريجيم|رجيم|خفيف|تەندروست|دایەت|سووک',
    finds: /salad|bowl|calories|avocado|fattoush|tabbouleh|lentil/,
  },
  vegan: {
    words: 'vegan|نباتي صرف|ڤیگان',
    finds: /falafel|hummus|fattoush|tabbouleh|lentil soup|bean soup/,
  },
  vegetarian: {
    words: 'vegetarian|without meat|no meat|نباتي|بدون لحم|ڕووەکی|بێ گۆشت',
    finds: /falafel|hummus|salad|garden|margherita|lentil|four cheeses|fattoush|tabbouleh/,
  },
  meat: { words: 'meat|لحم|گۆشت', finds: /lamb|beef|kebab$|mixed grill/ },
  breakfast: {
    words: 'breakfast|breakfast ideas|فطور|ريوك|نانی بەیانی|نانی بەیانیان|بەیانی',
    finds: /breakfast|eggs with|gaymar|pancake|croissant|cheese pie/,
    isMeal: true,
  },
  lunch: {
    words: 'lunch|غداء|غدا|اتغدى|نتغدى|نانی نیوەڕۆ|نیوەڕۆ',
    finds: /from the charcoal|from the pot|masgouf|burgers|pizza/,
    isMeal: true,
  },
  dinner: {
    words: 'dinner|iftar|عشاء|عشا|اتعشى|نتعشى|إفطار|فطور رمضان|نانی ئێوارە|ئێوارە|بەربانگ',
    finds: /from the charcoal|from the pot|burgers|pizza|wraps/,
    isMeal: true,
  },
  feast: {
    words: 'family meal|party|guests|عزيمة|ضيوف|عائلي|وليمة|میوان|میوانم|ئاهەنگ|خێزانی',
    finds: /family|mixed grill|quzi|dolma|masgouf/,
    isMeal: true,
  },
  food: {
    words: [
      'food|eat|meal|hungry|starving|delicious|tasty|أكل|آكل|طعام|وجبة|جوعان|جوعانة|جوعانين|ميت جوع|زاكي|لذيذ',
      'خواردن|خواردنی|نان بخۆم|نان بخۆین|بخۆم|بیخۆم|بخۆین|برسیمە|برسیمانە|برسی|بەتام|akl',
    ].join('|'),
    finds: /from the charcoal|from the pot|burgers|pizza|wraps/,
    isMeal: true,
    isVague: true,
  },
  painkiller: {
    words: [
      'headache|fever|painkiller|panadol|aspirin|صداع|حرارة|مسكن|بنادول|براسيتول|راسي يوجعني|رأسي يؤلمني',
      'سەرئێشە|سەرم دێشێ|سەرم دێشێت|پەنادۆڵ|تام هەیە',
    ].join('|'),
    finds: /paracetamol/,
  },
  cough: { words: 'cough|cough medicine|كحة|دواء كحة|سعال|کۆکە|دەرمانی کۆکە', finds: /cough/ },
  medicine: { words: 'medicine|medicines|دواء|أدوية|علاج|دەرمان', finds: /pharmacy/ },
  dishSoap: {
    words: 'dish soap|dishwashing liquid|سائل جلي|صابون صحون|سابوونی قاپ',
    finds: /dish soap/,
  },
  tissues: {
    words: 'tissues|kleenex|toilet paper|كلينكس|ورق حمام|مناديل|کلێنس|کلێنسی تەوالێت',
    finds: /tissues|kitchen paper/,
  },
  charcoal: { words: 'charcoal|فحم|خەڵووز', finds: /charcoal, / },
  nappies: {
    words: 'nappies|diapers|pampers|حفاضات|حفاظات|بامبرز|دایبی|پەمپەرز',
    finds: /nappies/,
  },
  flowers: {
    words: 'flowers|flower|bouquet|ورد|وردة|زهور|باقة|گوڵ|چەپکە گوڵ',
    finds: /roses$|bouquet|tulips$|\bflowers/,
  },
  gift: {
    words:
      'gift|gifts|present|romantic|girlfriend|boyfriend|هدية|هدايا|حبيبتي|خطيبتي|دیاری|خۆشەویستەکەم|دیارییەک',
    finds: /gift box|roses$|spring bouquet|oud and amber/,
  },
  fruit: {
    words: 'fruit|fruits|فواكه|میوە',
    finds: /^(apples|bananas|oranges|grapes|watermelon|peaches|strawberries|pears|mangoes)/,
  },
  vegetables: {
    words: 'vegetables|خضار|خضروات|سەوزە',
    finds: /^(tomatoes|cucumbers|potatoes|onions|aubergines|carrots|lettuce|broccoli)/,
  },
  sunCream: { words: 'sunscreen|sun cream|sunblock|واقي شمس|کرێمی خۆر', finds: /sun cream/ },
  perfume: { words: 'perfume|perfumes|عطر|عطور|عەتر|بۆن', finds: /perfume/ },
  clothes: {
    words: 'clothes|clothing|outfit|ملابس|هدوم|جل|جلوبەرگ|جل و بەرگ',
    finds: /clothing|dress$|shirt$|t-shirt|abaya|trousers/,
  },
  dress: { words: 'dress|dresses|فستان|فساتين|کراسی ئافرەتان', finds: /dress$|gown$/ },
  charger: { words: 'charger|cable|شاحن|شاحنة|شاحینە|چارجەر|شەحنکەر', finds: /charger|power bank/ },
  phone: { words: 'iphone|samsung|mobile|ايفون|موبايل|موبایل', finds: /key phone|kani one/ },
  headphones: {
    words: 'headphones|earphones|airpods|سماعات|سماعة|هێدفۆن|بیستۆک',
    finds: /headphones/,
  },
  television: { words: 'tv|television|تلفزيون|تەلەفزیۆن', finds: /television/ },
  hookah: {
    words: 'hookah|shisha|nargile|أركيلة|نركيلة|شيشة|نێرگەلە',
    finds: /hookah|molasses$/,
  },
  /** Nobody sells these, and in some language they are spelt nearly like something else. */
  unsold: { words: 'cigarettes|vape|جكاير|سجائر|سيكاير|جگەرە|باجة|پاچە', finds: /(?!)/ },
} satisfies Record<string, Notion>;

/**
 * The keys of NAMES as a union. It stays exact because NAMES is checked with satisfies; annotated
 * as a Record, its keys would widen to string and a misspelt name would compile.
 */
export type NotionName = keyof typeof NAMES;

/**
 * Compiled once, when the module loads, in the order of NAMES, so frozenPizza stands before pizza.
 * The key is dropped and words gives way to pattern; finds and the flags are carried over. isMeal
 * has weight in findItems: one topic with it limits the search to places that sell meals, unless
 * the market was chosen. Asking for pizza therefore passes over places that are only markets, and
 * frozenPizza still reaches them.
 */
export const NOTIONS = Object.values<Notion>(NAMES).map(({ words, ...notion }) => ({
  ...notion,
  pattern: wordPattern(words),
}));

/**
 * For code that wants a certain notion without reading it from a question. It hands out the entry
 * of NAMES itself, not a copy, and without the pattern that NOTIONS adds. The type hides words,
 * though they are still on the object.
 */
export const notion = (name: NotionName): Omit<Notion, 'words'> => NAMES[name];
