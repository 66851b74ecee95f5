/*
 * Holds the texts of combo offers and of the combo wizard in four languages, one table for each.
 * The two getters hand their table and the language to textsIn, which picks the entry. Texts with
 * a changing part are functions, because its place in the sentence differs between languages. The
 * interfaces make the type check fail when a language lacks a text.
 */
import { textsIn } from '../items/languageTexts';

/** The texts of a combo that is offered for a time, and of the sections of a combo's choices. */
export interface FeaturedComboCopy {
  badge: string;
  available: string;
  /**
   * The duration comes already written out in the language: "1h 30m" gives "Ends in 1h 30m".
   */
  endsIn: (duration: string) => string;
  opensIn: (duration: string) => string;
  /**
   * The time is put in as given, so the caller has to format it and choose its time zone.
   */
  opensAt: (time: string) => string;
  openOffer: string;
  /** Above the choices that belong to no category. */
  other: string;
  closedMessage: (time: string) => string;
  /**
   * Has no place for a value, unlike opensIn, so the remaining time has to be shown beside it.
   */
  opensInLabel: string;
  browseMenu: string;
}

/** The texts of the steps in which a combo is put together. */
export interface ComboWizardCopy {
  /**
   * The current step comes first, then their number, both counted as people do: the second of
   * three is step(2, 3), "Step 2 of 3". Numbers are written with Latin digits in each language.
   */
  step: (step: number, steps: number) => string;
  back: string;
  skip: string;
  next: string;
}

/**
 * The table is declared further down, which works because it is read only when this is called. A
 * call while this module is still loading would throw.
 */
export const getFeaturedComboCopy = (lang: string) => textsIn(FEATURED_COMBO, lang);

export const getComboWizardCopy = (lang: string) => textsIn(WIZARD, lang);

/**
 * The keys are listed in the type, so a further language has to be added there as well as in the
 * table.
 */
const FEATURED_COMBO: Record<'en' | 'ar' | 'ku' | 'tr', FeaturedComboCopy> = {
  en: {
    badge: 'Limited-time offer',
    available: 'Available now',
    endsIn: (duration) => `Ends in ${duration}`,
    opensIn: (duration) => `Opens in ${duration}`,
    opensAt: (time) => `Opens at ${time}`,
    openOffer: 'Choose your combo',
    other: 'More',
    closedMessage: (time) => `This offer is closed right now. Come back at ${time}.`,
    opensInLabel: 'OPENS IN',
    browseMenu: 'Browse full menu',
  },
  ar: {
    badge: 'عرض لفترة محدودة',
    available: 'متاح الآن',
    endsIn: (duration) => `ينتهي خلال ${duration}`,
    opensIn: (duration) => `يفتح خلال ${duration}`,
    opensAt: (time) => `يفتح الساعة ${time}`,
    openOffer: 'اختر الكومبو',
    other: 'المزيد',
    closedMessage: (time) => `هذا العرض مغلق الآن. عد إلينا الساعة ${time}.`,
    opensInLabel: 'يفتح خلال',
    browseMenu: 'تصفّح المنيو كاملاً',
  },
  ku: {
    badge: 'ئۆفەر بۆ ماوەیەکی دیاریکراو',
    available: 'ئێستا بەردەستە',
    // The duration stands inside the sentence here, between "after" and the verb, so a shared
    // prefix with the value appended wouldn't do.
    endsIn: (duration) => `دوای ${duration} کۆتایی دێت`,
    opensIn: (duration) => `دوای ${duration} دەکرێتەوە`,
    opensAt: (time) => `کاتژمێر ${time} دەکرێتەوە`,
    openOffer: 'کۆمبۆکەت هەڵبژێرە',
    other: 'زیاتر',
    closedMessage: (time) => `ئەم ئۆفەرە ئێستا داخراوە. کاتژمێر ${time} وەرەوە.`,
    opensInLabel: 'ماوە بۆ کردنەوە',
    browseMenu: 'هەموو مێنیوەکە ببینە',
  },
  tr: {
    badge: 'Sınırlı süreli fırsat',
    available: 'Şimdi mevcut',
    endsIn: (duration) => `${duration} sonra bitiyor`,
    opensIn: (duration) => `${duration} sonra açılıyor`,
    opensAt: (time) => `${time} itibarıyla açık`,
    openOffer: 'Kombonu seç',
    other: 'Diğer',
    // The time opens the sentence here, while the English text ends with it.
    closedMessage: (time) => `${time} itibarıyla tekrar gel. Bu fırsat şu anda kapalı.`,
    opensInLabel: 'AÇILIŞA KALAN',
    browseMenu: 'Tüm menüye göz at',
  },
};

const WIZARD: Record<'en' | 'ar' | 'ku' | 'tr', ComboWizardCopy> = {
  en: {
    step: (step, steps) => `Step ${step} of ${steps}`,
    back: 'Back',
    skip: 'Skip',
    next: 'Next',
  },
  ar: {
    step: (step, steps) => `الخطوة ${step} من ${steps}`,
    back: 'رجوع',
    skip: 'تخطي',
    next: 'التالي',
  },
  ku: {
    step: (step, steps) => `هەنگاوی ${step} لە ${steps}`,
    back: 'گەڕانەوە',
    skip: 'تێپەڕاندن',
    next: 'دواتر',
  },
  tr: {
    // Written with a slash, so step 2 of 3 reads "Adım 2/3".
    step: (step, steps) => `Adım ${step}/${steps}`,
    back: 'Geri',
    skip: 'Atla',
    next: 'İleri',
  },
};
