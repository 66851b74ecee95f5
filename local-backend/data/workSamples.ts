/*
 * Keeps ready-made portfolio entries, each with a picture name and its texts in English, Arabic
 * and Kurdish, under the numeric id of a category. `sampleWork` in `directory/details.ts` looks up
 * the list by the first category id of a business and falls back to an empty list, so a category
 * without a key here simply shows no samples. The entries carry no id, as the same ones serve all
 * businesses of a trade; the id is added there from the business and the position in the list.
 * Reordering a list therefore changes which id belongs to which entry.
 */
import type { Texts } from '../records';
import * as category from './categories';

/**
 * Copies made with a spread still share these `title` and `about` objects, so they must not be
 * changed in place.
 */
interface WorkSampleSeed {
  title: Texts;
  about: Texts;
  picture: string;
}

/**
 * All three are plain strings, so the compiler doesn't notice when two languages are swapped; the
 * order has to be kept by hand.
 */
type Triple = [en: string, ar: string, ckb: string];

const sample = (picture: string, title: Triple, about: Triple): WorkSampleSeed => {
  const texts = ([en, ar, ckb]: Triple): Texts => ({ en, ar, ckb });
  return { picture, title: texts(title), about: texts(about) };
};

/** What businesses are proud of, by their first category. */
export const workSamples: Record<number, WorkSampleSeed[]> = {
  [category.RESTAURANT]: [
    sample(
      'tray_meatballs_saffron-rice_almonds~plate_salad',
      ['Wedding for 200 guests', 'عرس لـ 200 ضيف', 'هاوسەرگیری بۆ 200 میوان'],
      [
        'Quzi, rice and twelve salads, served in an hour',
        'قوزي ورز واثنا عشر نوعاً من السلطة خلال ساعة',
        'قوزی، برنج و دوازدە جۆر زەڵاتە لە کاتژمێرێکدا',
      ],
    ),
    sample(
      'plate_kebab_rice~bowl_hummus',
      ['Lunch for an office', 'غداء لمكتب', 'نانی نیوەڕۆ بۆ نووسینگەیەک'],
      ['Thirty boxes, still warm', 'ثلاثون علبة ساخنة', 'سی قوتوو، هێشتا گەرم'],
    ),
  ],
  [category.SWEETS]: [
    sample(
      'birthday-cake',
      ['A cake with three floors', 'كيك من ثلاثة طوابق', 'کێکێکی سێ نهۆم'],
      ['Pistachio, rose and cardamom', 'فستق وورد وهيل', 'فستق، گوڵ و هێل'],
    ),
    sample(
      'tray_baklava',
      ['Baklava for Eid', 'بقلاوة العيد', 'پاقلاوەی جەژن'],
      ['Forty trays in one night', 'أربعون صينية في ليلة واحدة', 'چل سینی لە شەوێکدا'],
    ),
  ],
  [category.FLOWERS]: [
    sample(
      'bouquet',
      ['Bridal bouquet', 'باقة عروس', 'چەپکی بووک'],
      ['White roses and jasmine', 'ورد أبيض وياسمين', 'گوڵی سپی و یاسەمین'],
    ),
    sample(
      'heap_tulip',
      ['Newroz table', 'طاولة نوروز', 'مێزی نەورۆز'],
      ['Tulips from Halabja', 'توليب من حلبجة', 'لالەی هەڵەبجە'],
    ),
  ],
  [category.CLOTHING]: [
    sample(
      'suit_1e3a8a_plain',
      ['A suit for a graduation', 'بدلة تخرج', 'قاتی دەرچوون'],
      ['Altered the same day', 'عُدّلت في اليوم نفسه', 'هەمان ڕۆژ ڕێک خرا'],
    ),
  ],
  [category.BEAUTY_SALON]: [
    sample(
      'scissors',
      ['Short and light', 'قصة قصيرة وخفيفة', 'کورت و سووک'],
      ['A cut that needs no comb', 'قصة لا تحتاج إلى مشط', 'بڕینێک کە شانەی ناوێت'],
    ),
    sample(
      'nail-polish',
      ['Nails for a wedding', 'أظافر لعرس', 'نینۆک بۆ هاوسەرگیری'],
      ['Rose and gold, by hand', 'وردي وذهبي، رسم يدوي', 'پەمەیی و زێڕین، بە دەست'],
    ),
    sample(
      'lipstick',
      ['Evening make-up', 'مكياج سهرة', 'مکیاجی ئێواران'],
      ['Calm colours that last', 'ألوان هادئة تدوم', 'ڕەنگی ئارام کە دەمێنێتەوە'],
    ),
  ],
  [category.CAR_CARE]: [
    sample(
      'automobile',
      ['Like new after ten years', 'كالجديدة بعد عشر سنوات', 'دوای دە ساڵ وەک نوێ'],
      ['Two days of polishing', 'يومان من التلميع', 'دوو ڕۆژ بریقەدارکردن'],
    ),
  ],
};
