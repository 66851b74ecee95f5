/*
 * Sorts a business into a group of goods by the words in its own record and its menu's. The
 * clothes template in the menu settles the matter at once; otherwise the names and templates are
 * joined into one lowercase text and searched for the keywords. isFashionBusiness rests on the
 * same answer, so a change to the table can change how a menu is edited and shown.
 */
import { firstText, sourceOf, valueAt } from '@/core/api/values';
import type { ReadRecord, ServerRecord } from '@/core/records/serverRecord';

type Source = ServerRecord | null | undefined;

/** What a business deals in, by the words of its trade and its name. The first group that fits counts. */
export const MENU_GROUP_KEYWORDS: Record<string, readonly string[]> = {
  market: [
    ...['market', 'grocery', 'supermarket', 'food market', 'mart', 'fruits', 'fruit', 'vegetable'],
    ...['بقالة', 'سوبر ماركت', 'ماركت'],
  ],
  restaurant: [
    ...['restaurant', 'cafe', 'café', 'coffee', 'food', 'fast food', 'burger', 'pizza'],
    ...['hamburger', 'مطعم', 'كافيه', 'قهوة', 'خواردن'],
  ],
  fashion: [
    ...['clothing', 'fashion', 'clothes', 'apparel', 'shoes', 'bags', 'accessories', 'لباس'],
    ...['پوشاک', 'کیف', 'کفش', 'ملابس', 'أحذية', 'حقائب', 'اكسسوارات', 'إكسسوارات', 'جل و بەرگ'],
    ...['clothing store', 't-shirt', 'tshirt', 'shirts', 'jackets', 'pants', 'dresses', 'shorts'],
    ...['underwear', 'coat', 't-shirts', 't-shirt & pants'],
  ],
  sweets: [
    ...['nuts', 'sweets', 'dessert', 'candy', 'chocolate', 'pastry', 'kanafa', 'baklava'],
    ...['خشکبار', 'آجیل', 'شیرینی', 'مكسرات', 'حلويات'],
  ],
  cosmetic: [
    ...['cosmetic', 'cosmetics', 'beauty', 'skincare', 'skin care', 'makeup', 'soap', 'shampoo'],
    ...['perfume', 'عطور', 'مكياج', 'تجميل', 'مستحضرات', 'شامبو', 'صابون'],
  ],
  pharmacy: [
    ...['pharmacy', 'medical', 'medicine', 'drugs', 'drug', 'health'],
    ...['صيدلية', 'أدوية', 'دواء', 'طبي'],
  ],
  pet: [
    'pet',
    'pets',
    'pet shop',
    'animal',
    'dog',
    'cat',
    'bird',
    'حيوانات',
    'قطط',
    'كلاب',
    'طيور',
  ],
};

const CLOTHES_TEMPLATE = 'fashion_catalog';
const TEMPLATES = ['menu_template', 'settings.menu_template'];

/** Whether a menu is edited and shown with sizes and colours. */
export const isFashionBusiness = (business: ReadRecord, menu: ReadRecord) =>
  resolveMenuGroup(sourceOf(business), sourceOf(menu)) === 'fashion';

/** A name of `MENU_GROUP_KEYWORDS`; "" when none of its words occurs. */
export function resolveMenuGroup(business: Source, menu: Source) {
  const templates = TEMPLATES.map((path) => firstText(valueAt(menu, path)));
  if (templates.includes(CLOTHES_TEMPLATE)) return 'fashion';
  // The text is lowercase, so keywords must be too. They also match inside longer words, as "mart"
  // does in "smart".
  const text = [getBusinessGroupText(business, menu), ...templates].join(' ').toLowerCase();
  const groups = Object.entries(MENU_GROUP_KEYWORDS);
  // The order of the table decides: "fashion market" gives market, because that group stands
  // before fashion.
  return groups.find(([, words]) => words.some((word) => text.includes(word)))?.[0] ?? '';
}

/**
 * Missing values are dropped before joining, so that no stray words or blanks get into the text.
 * The lists of paths below are read only when this runs, after the module has loaded.
 */
export const getBusinessGroupText = (business: Source, menu: Source) =>
  [
    ...BUSINESS_WORDS.map((path) => valueAt(business, path)),
    ...MENU_WORDS.map((path) => valueAt(menu, path)),
    ...NAMES.map((name) => business?.[name]),
  ]
    .filter(Boolean)
    .join(' ')
    .toLowerCase();

/**
 * Has to stand above BUSINESS_WORDS, which uses it while the module loads.
 */
const NAMES = ['name', 'name_ar', 'name_ku'];
/**
 * Sector and category are looked for both as nested records and as flat fields, such as
 * sector.name_ar and sector_name_ar.
 */
const BUSINESS_WORDS = [
  ...NAMES.map((name) => `sector.${name}`),
  ...NAMES.map((name) => `sector_${name}`),
  ...NAMES.map((name) => `category.${name}`),
  ...NAMES.map((name) => `category_${name}`),
  'global_category.name',
  'business_sector.name',
];
const MENU_WORDS = ['business.sector.name', 'business.category.name'];
