import { getName } from '@/catalogue/items/itemNames';
import type { BusinessCategory } from '@/core/records/business';
import type { ContentLanguage } from '@/i18n/languages';

import { namesOfCategory, normalizeCategoryKey } from './categoryKeys';

interface KnownCategory {
  slug: string;
  aliases: string[];
  labels: Record<ContentLanguage, string>;
}

/** Categories that the app can name without the server, in the order in which aliases are tried. */
export const KNOWN_CATEGORY_LABELS: KnownCategory[] = [
  {
    slug: 'market',
    aliases: ['market', 'mart', 'supermarket', 'grocery'],
    labels: { en: 'Market', ar: 'ماركت', ckb: 'مارکێت' },
  },
  {
    slug: 'restaurant',
    aliases: ['restaurant', 'restaurants', 'food'],
    labels: { en: 'Restaurant', ar: 'مطعم', ckb: 'ڕێستۆرانت' },
  },
  {
    slug: 'cafe',
    aliases: ['cafe', 'coffee'],
    labels: { en: 'Cafe', ar: 'مقهى', ckb: 'کافێ' },
  },
  {
    slug: 'clothing-store',
    aliases: ['clothing-store', 'clothing', 'fashion', 'clothes'],
    labels: { en: 'Clothing Store', ar: 'متجر ملابس', ckb: 'جل و بەرگ' },
  },
  {
    slug: 'cosmetic',
    aliases: ['cosmetic', 'beauty', 'makeup'],
    labels: { en: 'Cosmetic', ar: 'عطور و كماليات', ckb: 'جوانکاری' },
  },
  {
    slug: 'pet-shop',
    aliases: ['pet-shop', 'pets', 'pet'],
    labels: { en: 'Pet Shop', ar: 'الحيوانات الأليفة', ckb: 'پێت شۆپ' },
  },
  {
    slug: 'nuts-and-sweets',
    aliases: ['nuts-and-sweets', 'nuts', 'sweets', 'sweet'],
    labels: { en: 'Nuts & Sweets', ar: 'مكسرات و حلويات', ckb: 'چەرەزات و شیرینی' },
  },
  {
    slug: 'diet-and-healthy',
    aliases: ['diet-and-healthy', 'dietandhealthy', 'healthy', 'diet'],
    labels: { en: 'Diet & Healthy', ar: 'دايت والصحة', ckb: 'دایەت و تەندروستی' },
  },
  {
    slug: 'vip-smokers',
    aliases: ['vip-smokers', 'smokers', 'smoke', 'smoking'],
    labels: { en: 'VIP Smokers', ar: 'VIP Smokers', ckb: 'VIP Smokers' },
  },
];

/** The name on a category's card: its own, else a known one, else what its slug says. */
export function getDisplayCategoryLabel(category: BusinessCategory, language: ContentLanguage) {
  const name = getName(category, language);
  if (name) return name;
  const keys = namesOfCategory(category).map(normalizeCategoryKey);
  const known = KNOWN_CATEGORY_LABELS.find(({ aliases }) =>
    keys.some((key) => aliases.some((alias) => key.includes(alias))),
  );
  const slug = category.slug ?? '';
  return known?.labels[language] ?? (language === 'en' ? formatEnglishCategoryLabel(slug) : slug);
}

/** "nuts-and-sweets" as people write it: "Nuts & Sweets". */
export const formatEnglishCategoryLabel = (slug: string) =>
  slug
    .replace(/&/g, ' and ')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map((word) => word.toLowerCase())
    .map((word) => (word === 'vip' ? 'VIP' : word[0]!.toUpperCase() + word.slice(1)))
    .join(' ')
    .replace(/\bAnd\b/g, '&');
