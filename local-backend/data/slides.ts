import type { Texts } from '../records';

export const slides: { id: number; title: Texts; description: Texts; picture: string }[] = [
  {
    id: 1,
    title: {
      en: 'Free delivery this week',
      ar: 'توصيل مجاني هذا الأسبوع',
      ckb: 'ئەم هەفتەیە گەیاندن بەخۆڕاییە',
    },
    description: {
      en: 'On orders from 15,000 IQD',
      ar: 'للطلبات من ١٥٬٠٠٠ د.ع',
      ckb: 'بۆ داواکاری لە ١٥٬٠٠٠ د.ع بەرەو سەرەوە',
    },
    picture: 'motor-scooter',
  },
  {
    id: 2,
    title: {
      en: 'Every order earns Zez Points',
      ar: 'كل طلب يكسبك نقاط زيز',
      ckb: 'هەر داواکارییەک خاڵی زێزت بۆ دەهێنێت',
    },
    description: {
      en: 'Silver and gold members take part in the monthly draw',
      ar: 'الأعضاء الفضيون والذهبيون يشاركون في السحب الشهري',
      ckb: 'ئەندامانی زیوی و زێڕین بەشداری تیروپشکی مانگانە دەکەن',
    },
    picture: 'wrapped-gift',
  },
  {
    id: 3,
    title: {
      en: 'Fresh vegetables, every morning',
      ar: 'خضار طازجة كل صباح',
      ckb: 'سەوزەی تازە، هەموو بەیانییەک',
    },
    description: {
      en: 'From the markets near you',
      ar: 'من الأسواق القريبة منك',
      ckb: 'لە مارکێتەکانی نزیکتەوە',
    },
    picture: 'green-salad',
  },
];
