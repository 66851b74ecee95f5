import { isRecord, sourceOf, valueAt } from '@/core/api/values';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import type { ReadRecord } from '@/core/records/serverRecord';

import { belongsTo } from '../categories/categoryMatching';
import type { WearerType } from './fitTerms';

/** Where a garment is sold. */
interface Shop {
  business?: ReadRecord | null;
  categories?: readonly MenuCategory[];
}

/**
 * Guesses whom an item is made for: from its own texts, else from its category, and else from what
 * its shop and all categories there are called, as long as that speaks of one kind of people.
 */
export function detectWearerType(item: MenuItem, { business, categories = [] }: Shop = {}) {
  const { name, name_ar, name_ku, description, categoryName } = sourceOf(item);
  const [own] = findWearers([name, name_ar, name_ku, description, categoryName]);
  if (own) return own;
  const itsCategories = categories.filter((category) => belongsTo(category)(item));
  const places = [
    itsCategories.flatMap(namesOf),
    SHOP_TEXTS.map((path) => valueAt(business?.source, path)),
    categories.flatMap(namesOf),
  ];
  for (const texts of places) {
    const [wearer, other] = findWearers(texts);
    if (wearer && !other) return wearer;
  }
  return 'Women';
}

const SHOP_TEXTS = ['', 'category.', 'category_']
  .flatMap((place) => ['name', 'name_en', 'name_ar', 'name_ku', 'slug'].map((one) => place + one))
  .concat('category', 'business_type');

const namesOf = ({ name, source }: MenuCategory) => [
  ...Object.values(name),
  isRecord(source) && source.slug,
];

/** Words count inside longer ones as well, but "garment", "recommended" and "boyfriend jeans" tell of no man. */
const WEARERS: [WearerType, RegExp][] = [
  ['Kids', /kid|baby|babies|children|(boy|girl)(?!friend)|طفل|[اأ]طفال|کید|منداڵ/],
  ['Men', /(?<!wo)men(?![dtu])|(?<!fe)male|رجل|رجال|پیاو/],
  ['Women', /wom[ae]n|female|ladies|نساء|نسائ|سيدات|ژنان|ئافرەت/],
];

function findWearers(texts: unknown[]) {
  const text = texts
    .filter((one) => typeof one === 'string')
    .join(' ')
    .toLowerCase();
  return WEARERS.flatMap(([wearer, words]) => (words.test(text) ? wearer : []));
}
