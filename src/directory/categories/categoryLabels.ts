/*
 * Finds a readable name for a category even when the server sends none in the wanted language. The
 * table pairs well-known categories with aliases and labels, and getDisplayCategoryLabel goes
 * through it only after the category's own name. What matches nothing there falls back to the
 * slug, which is put into words for English only.
 */
import type { BusinessCategory } from '@/core/records/business';
import { normalizeCategoryKey } from '@/core/records/categoryKey';
import type { Localized } from '@/core/records/localized';
import type { AppLanguage } from '@/i18n/languages';

interface KnownCategory {
  slug: string;
  /**
   * An alias counts wherever it occurs inside a normalised name, so short ones reach far. The
   * first matching entry wins: "restaurant-cafe" is labelled as a restaurant because that entry
   * precedes the cafe's.
   */
  aliases: string[];
  labels: Localized;
}

/** Categories that the app can name without the server, in the order in which aliases are tried. */
export const KNOWN_CATEGORY_LABELS: KnownCategory[] = [
  {
    slug: 'market',
    aliases: ['market', 'mart', 'supermarket', 'grocery'],
    labels: { en: 'Market', ar: 'ماركت', ku: 'مارکێت' },
  },
  {
    slug: 'restaurant',
    aliases: ['restaurant', 'restaurants', 'food'],
    labels: { en: 'Restaurant', ar: 'مطعم', ku: 'ڕێستۆرانت' },
  },
  {
    slug: 'cafe',
    aliases: ['cafe', 'coffee'],
    labels: { en: 'Cafe', ar: 'مقهى', ku: 'کافێ' },
  },
  {
    slug: 'clothing-store',
    aliases: ['clothing-store', 'clothing', 'fashion', 'clothes'],
    labels: { en: 'Clothing Store', ar: 'متجر ملابس', ku: 'جل و بەرگ' },
  },
  {
    slug: 'cosmetic',
    aliases: ['cosmetic', 'beauty', 'makeup'],
    labels: { en: 'Cosmetic', ar: 'عطور و كماليات', ku: 'جوانکاری' },
  },
  {
    slug: 'pet-shop',
    aliases: ['pet-shop', 'pets', 'pet'],
    labels: { en: 'Pet Shop', ar: 'الحيوانات الأليفة', ku: 'پێت شۆپ' },
  },
  {
    slug: 'nuts-and-sweets',
    aliases: ['nuts-and-sweets', 'nuts', 'sweets', 'sweet'],
    labels: { en: 'Nuts & Sweets', ar: 'مكسرات و حلويات', ku: 'چەرەزات و شیرینی' },
  },
  {
    slug: 'diet-and-healthy',
    aliases: ['diet-and-healthy', 'dietandhealthy', 'healthy', 'diet'],
    labels: { en: 'Diet & Healthy', ar: 'دايت والصحة', ku: 'دایەت و تەندروستی' },
  },
  {
    slug: 'vip-smokers',
    aliases: ['vip-smokers', 'smokers', 'smoke', 'smoking'],
    labels: { en: 'VIP Smokers', ar: 'VIP Smokers', ku: 'VIP Smokers' },
  },
];

/** The name on a category's card: its own, else a known one, else what its slug says. */
export function getDisplayCategoryLabel(
  { name, names, slug }: BusinessCategory,
  language: AppLanguage,
) {
  // An empty name counts as missing and moves on to the table.
  if (name[language]) return name[language];
  const keys = names.map(normalizeCategoryKey);
  const known = KNOWN_CATEGORY_LABELS.find(({ aliases }) =>
    keys.some((key) => aliases.some((alias) => key.includes(alias))),
  );
  // In English, "vip_gifts-and-toys" becomes "VIP Gifts & Toys"; other languages get the slug
  // unchanged. An "&" is first turned into "and" and back at the end, so "nuts&sweets" and
  // "nuts-and-sweets" come out alike.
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
