/*
 * Builds the menus of three shops, a pharmacy, a cosmetics shop and a pet shop, as plain constants
 * that are ready once the module has loaded. Data flows inwards to outwards: item calls make the
 * goods, category calls group them under an icon and a name, and the finished list becomes the
 * categories of a MenuSeed. Names and descriptions are tuples in the fixed order English, Arabic,
 * Kurdish, so swapping two entries would put a text under the wrong language without a type error.
 * None of the three seeds sets a currency, so the prices are bare numbers.
 */
import { category, item, type MenuSeed, percentOff } from './seed';

/**
 * The arguments of item go by position: names, price, picture, description, then extras such as a
 * discount. Fizzy vitamin C has a discount but no description, so undefined must hold the fourth
 * place; without it percentOff(15) would land where the description belongs. Vitamin D drops need
 * neither and simply stop after the picture. Pack sizes such as 20 tablets or 30 pieces exist only
 * inside the names, so a change of pack has to be made in all three languages.
 */
export const pharmacy: MenuSeed = {
  categories: [
    category(
      '💊',
      ['Without a prescription', 'بدون وصفة', 'بێ ڕەچەتە'],
      [
        item(
          ['Paracetamol, 20 tablets', 'باراسيتامول، 20 حبة', 'پاراسیتامۆڵ، 20 حەب'],
          1500,
          'box_pill_2f86cf_Shifa',
          ['For headache and fever', 'للصداع والحمى', 'بۆ سەرئێشە و تا'],
        ),
        item(
          ['Vitamin C, fizzy', 'فيتامين سي فوار', 'ڤیتامین سی، کەفدار'],
          4000,
          'can_tangerine_f08a24_Vita',
          undefined,
          percentOff(15),
        ),
        item(['Cough syrup', 'شراب للسعال', 'شەربەتی کۆکە'], 3500, 'bottle_herb_6b8e3d_Kani', [
          'With thyme and honey',
          'بالزعتر والعسل',
          'بە جاتەرە و هەنگوین',
        ]),
        item(
          ['Vitamin D drops', 'قطرة فيتامين د', 'دڵۆپەی ڤیتامین دی'],
          6000,
          'bottle_glowing-star_e0a01e_Vita',
        ),
      ],
    ),
    category(
      '🩹',
      ['First aid', 'إسعافات أولية', 'فریاگوزاری'],
      [
        item(
          ['Plasters, 30 pieces', 'لاصق جروح، 30 قطعة', 'لەزگەی برین، 30 دانە'],
          2000,
          'box_adhesive-bandage_57a98a_Shifa',
        ),
        item(['Thermometer', 'ميزان حرارة', 'پێوەری تا'], 7500, 'thermometer', [
          'Shows the temperature in ten seconds',
          'يقيس الحرارة في عشر ثوانٍ',
          'لە دە چرکەدا پلەی گەرمی نیشان دەدات',
        ]),
        item(['Disinfectant', 'معقم', 'پاککەرەوەی برین'], 2500, 'spray_droplet_3b9ad9_Shifa'),
      ],
    ),
    category(
      '🍼',
      ['Mother and baby', 'الأم والطفل', 'دایک و منداڵ'],
      [
        item(
          ['Baby milk, first months', 'حليب أطفال، الأشهر الأولى', 'شیری منداڵ، مانگەکانی یەکەم'],
          13500,
          'can_baby-bottle_6fb3ea_Nunu',
        ),
        item(['Baby cream', 'كريم أطفال', 'کرێمی منداڵ'], 4500, 'tub_baby-chick_f4b73f_Nunu'),
        item(['Baby bottle', 'رضاعة', 'شووشەی شیر'], 5000, 'baby-bottle'),
      ],
    ),
    category(
      '🪥',
      ['Every day', 'عناية يومية', 'چاودێری ڕۆژانە'],
      [
        item(['Toothpaste', 'معجون أسنان', 'هەویری ددان'], 2000, 'tube_toothbrush_2fa7a0_Sipi'),
        item(['Toothbrush', 'فرشاة أسنان', 'فڵچەی ددان'], 1500, 'toothbrush'),
        item(
          ['Sun cream', 'واقي شمس', 'کرێمی خۆر'],
          11000,
          'tube_sun_f4a11f_Roj',
          [
            'Factor 50, light on the skin',
            'عامل حماية 50، خفيف على البشرة',
            'پلەی پاراستن 50، سووکە لەسەر پێست',
          ],
          percentOff(20),
        ),
      ],
    ),
  ],
};

/**
 * Lipstick is the one item here with variants, mapped from rows of colour, hex and stock. The rows
 * mix strings and numbers, so TypeScript sees each cell as either, and String and Number narrow
 * them again. The hex is written without its # because it serves twice: the Rose row gives hex
 * '#e0526b' and picture 'tube_lipstick_e0526b_Nergiz', with 6 in stock. Peach has stock 0 yet
 * stays in the list. The price 8000 stands both on the item and in the mapping, so change the two
 * together.
 */
export const cosmetics: MenuSeed = {
  categories: [
    category(
      '💄',
      ['Make-up', 'مكياج', 'مکیاج'],
      [
        item(
          ['Lipstick', 'أحمر شفاه', 'سووراو'],
          8000,
          'lipstick',
          [
            'Stays on through tea and dinner',
            'يثبت مع الشاي والعشاء',
            'لەگەڵ چا و نانی ئێوارەش دەمێنێتەوە',
          ],
          {
            variants: [
              ['Rose', 'e0526b', 6],
              ['Burgundy', '7f1d3d', 3],
              ['Peach', 'f2997a', 0],
            ].map(([color, hex, stock]) => ({
              size: '',
              color: String(color),
              hex: `#${hex}`,
              price: 8000,
              stock: Number(stock),
              picture: `tube_lipstick_${hex}_Nergiz`,
            })),
          },
        ),
        item(['Nail polish', 'طلاء أظافر', 'بۆیەی نینۆک'], 3500, 'nail-polish'),
        item(['Kohl', 'كحل', 'کل'], 4000, 'tube_eye_2b2633_Nergiz', undefined, percentOff(25)),
      ],
    ),
    category(
      '🌸',
      ['Perfume', 'عطور', 'بۆن'],
      [
        item(
          ['Rose of Hawraman, 50 ml', 'ورد هورامان، 50 مل', 'گوڵی هەورامان، 50 مل'],
          35000,
          'flacon_rose_c2405f_Hawraman',
          [
            'Rose, saffron and a little oud',
            'ورد وزعفران وقليل من العود',
            'گوڵ، زەعفەران و کەمێک عوود',
          ],
        ),
        item(
          ['Citadel nights, 50 ml', 'ليالي القلعة، 50 مل', 'شەوانی قەڵا، 50 مل'],
          42000,
          'flacon_glowing-star_3b2f6b_Qala',
          ['Oud and amber, for the evening', 'عود وعنبر للمساء', 'عوود و عەنبەر، بۆ ئێواران'],
          percentOff(10),
        ),
        item(
          ['Spring rain, 100 ml', 'مطر الربيع، 100 مل', 'بارانی بەهار، 100 مل'],
          28000,
          'flacon_blossom_6fb3a0_Bahar',
        ),
      ],
    ),
    category(
      '🧴',
      ['Skin and hair', 'البشرة والشعر', 'پێست و قژ'],
      [
        item(
          ['Argan shampoo', 'شامبو الأركان', 'شامپۆی ئارگان'],
          7500,
          'pump_chestnut_b9772f_Nergiz',
        ),
        item(['Hand cream', 'كريم اليدين', 'کرێمی دەست'], 4500, 'tube_cherry-blossom_ee9ab4_Gul'),
        item(['Laurel soap', 'صابون الغار', 'سابوونی غار'], 2500, 'soap', [
          'Olive and laurel oil, cut by hand',
          'زيت الزيتون والغار، مقطع يدوياً',
          'زەیتی زەیتوون و غار، بە دەست بڕدراوە',
        ]),
        item(['Face mask', 'ماسك للوجه', 'ماسکی ڕوو'], 3000, 'bag_cucumber_7fbf6a_Gul'),
      ],
    ),
  ],
};

/**
 * Weights such as 2 kg or 5 kg are part of the names, not options, so a second weight of the same
 * food needs either an item of its own or an option group that carries prices. Soft cat food
 * passes undefined for its description to reach the discount in fifth place. The other items end
 * at the picture, which is either a single word such as 'yarn' or several parts joined by
 * underscores; hyphens stay within one part, as in 'bag_dog-face_a4542a_Samir'.
 */
export const pets: MenuSeed = {
  categories: [
    category(
      '🐈',
      ['Cats', 'قطط', 'پشیلە'],
      [
        item(
          ['Cat food with fish, 2 kg', 'طعام قطط بالسمك، 2 كغم', 'خواردنی پشیلە بە ماسی، 2 کگم'],
          14000,
          'bag_fish_2f86cf_Pishi',
        ),
        item(
          ['Soft cat food', 'طعام قطط طري', 'خواردنی نەرمی پشیلە'],
          1500,
          'can_cat-face_e0526b_Pishi',
          undefined,
          percentOff(10),
        ),
        item(
          ['Cat litter, 5 kg', 'رمل قطط، 5 كغم', 'خۆڵی پشیلە، 5 کگم'],
          9000,
          'sack_paw-prints_8a7fb8_Pishi',
        ),
        item(['Ball of wool', 'كرة صوف', 'تۆپی خوری'], 2000, 'yarn'),
      ],
    ),
    category(
      '🐕',
      ['Dogs', 'كلاب', 'سەگ'],
      [
        item(
          ['Dog food with beef, 3 kg', 'طعام كلاب باللحم، 3 كغم', 'خواردنی سەگ بە گۆشت، 3 کگم'],
          18000,
          'bag_dog-face_a4542a_Samir',
        ),
        item(['Chewing bone', 'عظمة للمضغ', 'ئێسکی جوین'], 2500, 'bone'),
      ],
    ),
    category(
      '🐦',
      ['Birds and fish', 'طيور وأسماك', 'باڵندە و ماسی'],
      [
        item(
          ['Bird seed, 1 kg', 'حبوب طيور، 1 كغم', 'تۆوی باڵندە، 1 کگم'],
          4000,
          'bag_parrot_3f8f5a_Bal',
        ),
        item(['Fish flakes', 'طعام أسماك', 'خواردنی ماسی'], 3000, 'tub_tropical-fish_f08a24_Bal'),
      ],
    ),
  ],
};
