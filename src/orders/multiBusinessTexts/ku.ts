/*
 * Gives the Kurdish words for the same keys as the English texts. The annotation with
 * MultiBusinessCopy makes a missing or unknown key a compile error and gives the functions their
 * parameter types. The import is of a type only, so it loads no English text at run time.
 */
import type { MultiBusinessCopy } from './en';

/**
 * The compiler checks keys and types but not the language: an English sentence left here would
 * pass.
 */
export const ku: MultiBusinessCopy = {
  multiCart: 'سەبەتەی چەند فرۆشگایی',
  oneOrder: 'یەک داواکاری',
  // The count goes in as JavaScript writes it, so 3 gives '3 ڕێستۆرانت' with Western digits.
  restaurants: (count) => `${count} ڕێستۆرانت`,
  review: 'بینین',
  mismatchTitle: 'بابەت لە بزنسێکی ترەوە',
  mismatchBody:
    'سەبەتەیەکی نوێ بۆ ئەم بزنسە دەست پێ بکە، یان هەردوو بزنسەکە لە یەک داواکاریدا کۆ بکەرەوە و لە کاتی وەرگرتندا بە کاش پارە بدە.',
  keepCurrent: 'هێشتنەوەی سەبەتەی ئێستا',
  startNew: 'دەستپێکردنی سەبەتەیەکی نوێ',
  addToMulti: 'زیادکردن بۆ داواکاریی چەند فرۆشگایی',
  added: 'بۆ سەبەتەی چەند فرۆشگایی زیاد کرا',
  unavailable: 'داواکاریی چەند فرۆشگایی ئێستا بەردەست نییە.',
  orderFromOne:
    'لەگەڵ یەک بزنس بەردەوام بە، یان سەبەتەکەت بەتاڵ بکە. بابەتی بزنسەکانی تر لادەبرێن.',
  onlyThisBusiness: 'تەنها لەم بزنسەوە داوا بکە',
  startAlone:
    'دەتەوێت سەبەتەیەکی نوێ تەنها بۆ ئەم بزنسە دەست پێ بکەیت؟ بابەتی بزنسەکانی تر لادەبرێن.',
  checkout: 'تەواوکردنی داواکاریی چەند فرۆشگایی',
  address: 'ناونیشانی گەیاندن',
  chooseAddress: 'ناونیشانێک هەڵبژێرە',
  note: 'تێبینی بۆ ئەم بزنسە',
  cashOnly: 'پارەدان بە کاش لە کاتی وەرگرتن',
  serverFinal: 'کاتێک داواکارییەکە دەنێریت، زیروزی لە نرخ و کرێی کۆتایی دڵنیا دەبێتەوە.',
  itemSubtotal: 'کۆی بابەتەکان',
  delivery: 'کرێی گەیاندنی چاوەڕوانکراو',
  companyFee: 'کرێی کۆمپانیا بۆ داواکاریی چەند فرۆشگایی',
  estimatedTotal: 'کۆی گشتیی چاوەڕوانکراو',
  placeOrder: 'ناردنی داواکاریی چەند فرۆشگایی',
  empty: 'سەبەتەی چەند فرۆشگاییت بەتاڵە.',
  validationFailed: 'تکایە سەبەتەکە و ناونیشانی گەیاندن بپشکنە.',
  feeInvalid: 'کرێی داواکاریی چەند فرۆشگایی ئێستا بەردەست نییە.',
  keyConflict:
    'ئەم داواکارییە دوای هەوڵێکی پێشوو گۆڕاوە. پێش ئەوەی دووبارە هەوڵ بدەیتەوە، سەبەتەکە بپشکنە.',
  retry: 'دووبارە هەوڵ بدەوە',
  orderCreated: 'داواکاریی چەند فرۆشگایی دروست کرا',
  actualTotal: 'کۆی گشتیی کۆتایی',
  myGroupedOrders: 'داواکارییە چەند فرۆشگاییەکان',
  pickups: 'لە ڕێستۆرانتەکان وەرگیراوە',
  childCancelled: 'هەڵوەشێنرایەوە',
  childRejectedReason: 'هۆکار',
  unknownBusiness: 'ئەم بزنسە',
  childStatusLabels: {
    waitingForBusiness: 'چاوەڕێی بزنسەکەیە',
    confirmed: 'پەسەندکراوە',
    preparingFood: 'خواردنەکەت ئامادە دەکرێت',
    readyForPickup: 'ئامادەیە بۆ وەرگرتن',
  },
  basketErrors: {
    // The name stands inside the sentence here, where English opens with it, so the words of
    // unknownBusiness have to fit in this place too.
    unavailable_item: (business) =>
      `لە سەبەتەی ${business} بابەتێک هەیە کە بەردەست نییە یان هی بزنسێکی ترە.`,
    invalid_catalog_price: (business) =>
      `لە سەبەتەی ${business} بابەتێک هەیە کە نرخەکەی لە مێنیودا دروست نییە.`,
    invalid_basket_amount: (business) =>
      `لە سەبەتەی ${business} بڕە پارەی نادروست یان زۆر گەورە هەیە.`,
    // Both parameters are strings, so swapping them would still compile. The business comes first
    // and the formatted minimum second, as in the English type.
    basket_below_minimum: (business, minimum) =>
      `کەمترین بڕی داواکاری لە ${business} بریتییە لە ${minimum}.`,
    invalid_delivery_pricing: (business) => `کرێی گەیاندنی ${business} دروست نییە.`,
    invalid_delivery_rules: (business) => `ڕێساکانی گەیاندنی ${business} دروست نین.`,
    // TypeScript accepts a function with fewer parameters than its type names, so a sentence that
    // forgot the business would raise no error.
    currency_unsupported: (business) =>
      `دراوی ${business} لە داواکاریی چەند فرۆشگاییدا بەکار نایەت.`,
    // Here the name opens the sentence as in English: 'Naz' gives 'Naz ئێستا داخراوە.'
    business_closed: (business) => `${business} ئێستا داخراوە.`,
    business_menu_inactive: (business) => `مێنیوی ${business} ئێستا بەردەست نییە.`,
    invalid_variant_price: (business) =>
      `لە سەبەتەی ${business} هەڵبژاردەیەک هەیە کە نرخەکەی لە مێنیودا دروست نییە.`,
  },
};
