/*
 * A price list of bookable services, grouped by the id of a category. Every category that comes
 * first in a trade of `trades.ts` has an entry, so grills, fish houses, burger and pizza places
 * share the restaurant list, and a dentist gets the one for clinics. The keys are numbers, so
 * going through the object follows the ids in ascending order, not the order in which the groups
 * are written.
 */
import type { Texts } from '../records';
import * as category from './categories';

/**
 * A seed has no id and doesn't know its business, since one list serves all businesses of a
 * category. The name can't serve as a key either: evening make-up is listed for cosmetics at
 * 30,000 and for beauty salons at 35,000.
 */
interface ServiceSeed {
  name: Texts;
  /** In dinars. */
  price: number;
  /**
   * How long it takes, from 10 minutes for a blood pressure check to 240 for a bridal package.
   */
  minutes: number;
  /** Not offered at the moment. */
  isOff?: boolean;
}

/**
 * Price and minutes are both numbers, so the compiler accepts them in the wrong order. A look at
 * the values helps: the lowest price here is 2,000 and the longest duration 240. The three names
 * follow as English, Arabic and Central Kurdish. When `isOff` is left out, the seed still has the
 * key, with the value undefined, which counts as offered; the facial for beauty salons is the one
 * entry that sets it. A category without an entry gives undefined, although the type of the table
 * promises a list.
 */
const service = (
  price: number,
  minutes: number,
  en: string,
  ar: string,
  ckb: string,
  isOff?: boolean,
): ServiceSeed => ({ name: { en, ar, ckb }, price, minutes, isOff });

/** What businesses do for their customers beside selling things, by their first category. */
export const services: Record<number, ServiceSeed[]> = {
  [category.RESTAURANT]: [
    service(25_000, 120, 'Family table', 'طاولة عائلية', 'مێزی خێزانی'),
    service(60_000, 180, 'Birthday at our place', 'حفلة عيد ميلاد', 'ئاهەنگی لەدایکبوون'),
    service(450_000, 240, 'Dinner for 30 guests', 'عشاء لـ 30 ضيفاً', 'نانی ئێوارە بۆ 30 میوان'),
  ],
  [category.CAFE]: [
    service(10_000, 60, 'Meeting room', 'غرفة اجتماعات', 'ژووری کۆبوونەوە'),
    service(35_000, 90, 'Coffee course', 'دورة تحضير القهوة', 'خولی قاوە'),
  ],
  [category.MARKET]: [
    service(5_000, 30, 'Gift basket', 'سلة هدايا', 'سەبەتەی دیاری'),
    service(
      3_000,
      60,
      'Delivery by the hour',
      'توصيل في الساعة المحددة',
      'گەیاندن لە کاتی دیاریکراو',
    ),
  ],
  [category.CLOTHING]: [
    service(8_000, 45, 'Alterations', 'تعديل المقاس', 'ڕێکخستنی قەبارە'),
    service(15_000, 60, 'Style advice', 'استشارة أزياء', 'ڕاوێژی جل و بەرگ'),
  ],
  [category.SWEETS]: [
    service(35_000, 60, 'Cake to order', 'كيك حسب الطلب', 'کێک بە داواکاری'),
    service(90_000, 90, 'Sweets for weddings', 'حلويات الأعراس', 'شیرینی ئاهەنگی هاوسەرگیری'),
  ],
  [category.COSMETIC]: [
    service(10_000, 30, 'Skin advice', 'استشارة بشرة', 'ڕاوێژی پێست'),
    service(30_000, 60, 'Evening make-up', 'مكياج سهرة', 'مکیاجی ئێواران'),
  ],
  [category.PHARMACY]: [
    service(2_000, 10, 'Blood pressure check', 'قياس ضغط الدم', 'پێوانی پەستانی خوێن'),
    service(3_000, 10, 'Blood sugar check', 'قياس سكر الدم', 'پێوانی شەکری خوێن'),
  ],
  [category.PETS]: [
    service(20_000, 60, 'Grooming', 'قص وتنظيف', 'بڕین و پاککردنەوە'),
    service(15_000, 20, 'Vaccination', 'تطعيم', 'کوتان'),
  ],
  [category.FLOWERS]: [
    service(250_000, 180, 'Wedding flowers', 'زهور الأعراس', 'گوڵی هاوسەرگیری'),
    service(40_000, 60, 'Decorated car', 'تزيين سيارة', 'ڕازاندنەوەی ئۆتۆمبێل'),
  ],
  [category.ELECTRONICS]: [
    service(45_000, 60, 'Screen repair', 'تصليح الشاشة', 'چاککردنی شاشە'),
    service(10_000, 30, 'Moving to a new phone', 'نقل البيانات', 'گواستنەوەی داتا'),
  ],
  [category.BAKERY]: [service(20_000, 60, 'Bread for events', 'خبز للمناسبات', 'نان بۆ بۆنەکان')],
  [category.DIET]: [
    service(25_000, 45, 'Meal plan for a week', 'برنامج غذائي لأسبوع', 'بەرنامەی خۆراکی هەفتەیەک'),
  ],
  [category.SMOKERS]: [
    service(15_000, 120, 'Table in the lounge', 'طاولة في الصالة', 'مێز لە هۆڵ'),
  ],
  [category.BEAUTY_SALON]: [
    service(15_000, 45, 'Haircut', 'قص شعر', 'قژبڕین'),
    service(10_000, 30, 'Blow-dry', 'سشوار', 'سێشوار'),
    service(60_000, 150, 'Hair colouring', 'صبغ شعر', 'ڕەنگکردنی قژ'),
    service(90_000, 180, 'Keratin treatment', 'علاج بالكيراتين', 'چارەسەری کیراتین'),
    service(12_000, 40, 'Manicure', 'مانيكير', 'مانیکێر'),
    service(15_000, 50, 'Pedicure', 'باديكير', 'پێدیکێر'),
    service(8_000, 20, 'Eyebrow shaping', 'تشكيل الحواجب', 'ڕێکخستنی برۆ'),
    service(35_000, 75, 'Evening make-up', 'مكياج سهرة', 'مکیاجی ئێواران'),
    service(250_000, 240, 'Bridal package', 'باقة العروس', 'پاکێجی بووک'),
    service(25_000, 60, 'Facial', 'تنظيف بشرة', 'پاککردنەوەی پێست', true),
  ],
  [category.CLINIC]: [
    service(25_000, 30, 'Check-up', 'فحص', 'پشکنین'),
    service(40_000, 45, 'Teeth cleaning', 'تنظيف الأسنان', 'پاککردنەوەی ددان'),
    service(50_000, 60, 'Filling', 'حشوة', 'پڕکردنەوە'),
    service(150_000, 90, 'Whitening', 'تبييض الأسنان', 'سپیکردنەوەی ددان'),
  ],
  [category.CAR_CARE]: [
    service(10_000, 30, 'Outside wash', 'غسيل خارجي', 'شۆردنی دەرەوە'),
    service(20_000, 60, 'Inside and outside', 'غسيل داخلي وخارجي', 'شۆردنی ناوەوە و دەرەوە'),
    service(35_000, 45, 'Oil change', 'تبديل الزيت', 'گۆڕینی ڕۆن'),
  ],
  [category.GYM]: [
    service(40_000, 60, 'One month', 'شهر واحد', 'یەک مانگ'),
    service(15_000, 60, 'Hour with a trainer', 'ساعة مع مدرب', 'کاتژمێرێک لەگەڵ ڕاهێنەر'),
  ],
};
