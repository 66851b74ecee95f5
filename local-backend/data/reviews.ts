/*
 * Invents reviews for a business so that their stars average out to the rating it already shows.
 * `sampleReviews` is the way in: it has `writeReviews` make the texts and stars once per business,
 * keeps them in `known`, and adds ids and dates on every call. `starsFor` spreads the stars, and
 * `phrase` then picks a sentence that fits them.
 */
import type { Business } from '../directory/business';
import type { Review } from '../directory/review';
import { createChance } from '../random';

/** For each number of stars what people write, by language. */
type Words = Record<'good' | 'fair' | 'bad', [string, ...string[]][]>;

/**
 * Within each tone the lists are in the order English, Arabic, Central Kurdish, and `phrase` goes
 * through them by position. The longer a list is, the later `phrase` has to join two sentences or
 * fall silent.
 */
const food: Words = {
  good: [
    [
      'Everything tastes homemade. We will come again.',
      'Warm when it arrived, and the portions are generous.',
      'We order here every Friday and were never disappointed.',
      'Clean, quick and friendly. The children love it.',
      'The man who brought it even called to ask for the right door.',
    ],
    [
      'من أطيب ما تذوقت هذا العام، شكراً لكم.',
      'وصل الطلب ساخناً وقبل الموعد.',
      'الطعم لذيذ والتغليف مرتب.',
      'مكان عائلي هادئ والخدمة ممتازة.',
      'السعر مناسب والكمية كافية.',
    ],
    [
      'زۆر بەتام بوو، دەستتان خۆش.',
      'بە گەرمی گەیشت و بڕەکەی زۆر بوو.',
      'هەموو هەینییەک لێرە داوا دەکەین.',
      'شوێنێکی پاک و خزمەتگوزارییەکی باش.',
      'نرخەکەی گونجاوە و تامەکەی وەک هی ماڵەوەیە.',
    ],
  ],
  fair: [
    ['Tasty, but not quite warm any more.', 'Good. On Thursdays you wait long.'],
    ['الطعم جيد لكن السعر مرتفع قليلاً.', 'جيد، لكن الانتظار طويل مساء الخميس.'],
    ['تامەکەی باشە، بەڵام کەمێک درەنگ گەیشت.', 'باش بوو، بەڵام بڕەکەی کەم بوو.'],
  ],
  bad: [
    ['An hour late, and the drinks were missing.'],
    ['وصل الطلب بارداً وناقصاً.'],
    ['داواکارییەکەم بە هەڵە هات.'],
  ],
};

/**
 * Used for businesses whose menu is not in `FOOD`, such as `nuts` or `cornerShop`.
 */
const shop: Words = {
  good: [
    [
      'Everything as in the pictures, and well packed.',
      'They called when one thing had run out and found a better one.',
      'Fair prices and honest advice.',
    ],
    ['الأسعار مناسبة والبضاعة أصلية.', 'تعامل راقٍ وتوصيل سريع.', 'كل شيء كما في الصور.'],
    [
      'نرخەکان گونجاون و کاڵاکان ئۆرجیناڵن.',
      'زۆر بەڕێزن، هەر شتێکت بوێت بۆت دەدۆزنەوە.',
      'هەمووی وەک وێنەکان بوو.',
    ],
  ],
  fair: [
    ['Good choice, small shop.'],
    ['البضاعة جيدة لكن الأنواع قليلة.'],
    ['باشە، بەڵام هەندێک شت زوو تەواو دەبێت.'],
  ],
  bad: [['It was not what I had chosen.'], ['لم يرد أحد على الهاتف.'], ['زۆر چاوەڕێم کرد.']],
};

/**
 * Used for businesses without a menu.
 */
const service: Words = {
  good: [
    [
      'On time, careful, and they explain what they do.',
      'I have been coming for two years and send all my friends.',
      'The appointment was on the minute.',
    ],
    ['دقة في المواعيد وعمل متقن.', 'المكان نظيف والموظفون لطفاء.', 'أنصح به بشدة.'],
    [
      'لە کاتی خۆیدا و بە وردی کار دەکەن.',
      'زۆر دڵخۆشم بە ئەنجامەکە.',
      'شوێنەکە پاکە و کارمەندەکان بەڕێزن.',
    ],
  ],
  fair: [
    ['Good work, hard to find a parking place.'],
    ['جيد، لكن الانتظار طويل يوم الخميس.'],
    ['کارەکە باشە، بەڵام کەمێک گرانە.'],
  ],
  bad: [
    ['My appointment was moved twice.'],
    ['تأخروا عن الموعد ساعة.'],
    ['نۆرەکەم دوو جار گۆڕدرا.'],
  ],
};

/**
 * `as const` makes each entry a pair, so that taking it apart gives two strings. Names are drawn
 * anew for each review and may come up more than once for the same business.
 */
const NAMES = [
  ['Shilan', 'Ahmed'],
  ['Mustafa', 'Al-Rubaie'],
  ['Dilovan', 'Sindi'],
  ['Zainab', 'Hassan'],
  ['Karzan', 'Fatah'],
  ['Noor', 'Al-Tamimi'],
  ['Hevi', 'Barzan'],
  ['Ali', 'Jabbar'],
  ['Rozhgar', 'Qadir'],
  ['Maryam', 'Yousif'],
  ['Sherzad', 'Ismail'],
  ['Huda', 'Kadhim'],
  ['Aram', 'Salih'],
  ['Farah', 'Al-Obaidi'],
  ['Bestun', 'Hama'],
  ['Yasir', 'Mahdi'],
] as const;

/**
 * Menus whose reviews speak of taste and warmth. A new food menu has to be added here, or its
 * reviews will talk about goods and packing.
 */
const FOOD = [
  'grill',
  'fishGrill',
  'burgers',
  'pizzas',
  'coffeeHouse',
  'teaHouse',
  'sweets',
  'bakery',
  'healthy',
];
/** The sample owner's restaurant has reviews in all states. */
const MODERATED = 101;
/**
 * These come on top of the published reviews and are not part of the count or the average that
 * `starsFor` works towards. `stars` may be null and `comment` empty; the rejected ones carry a
 * `note` with the reason.
 */
const unpublished: ReviewSeed[] = [
  {
    author: { first: 'Lana', last: 'Hiwa' },
    stars: 5,
    comment: 'The new quzi is worth the way across town.',
    status: 'pending',
  },
  {
    author: { first: 'Yusuf', last: 'Sabah' },
    stars: 3,
    comment: 'الكباب لذيذ لكن التوصيل تأخر نصف ساعة.',
    status: 'pending',
  },
  {
    author: { first: 'Hana', last: 'Jalal' },
    stars: null,
    comment: 'تکایە شۆربای نیسک بۆ ئێوارانیش دابنێن.',
    status: 'pending',
  },
  { author: { first: 'Omed', last: 'Rashid' }, stars: 4, comment: '', status: 'pending' },
  {
    author: { first: 'Guest', last: '' },
    stars: 1,
    comment: 'Call me for cheaper kebab!',
    status: 'rejected',
    note: 'Advertising for another business.',
  },
  {
    author: { first: 'Samir', last: 'Nadhim' },
    stars: 2,
    comment: 'السائق اسمه…',
    status: 'rejected',
    note: 'Names a person.',
  },
];
const DAY = 86_400_000;

/**
 * Id and date are left out because they depend on the position in the list and on the start time.
 */
type ReviewSeed = Omit<Review, 'id' | 'createdAt'>;
/**
 * Keyed by business id for as long as the process runs. Whatever the business looked like on the
 * first call decides its reviews; a rating that changes later does not rewrite them.
 */
const known = new Map<number, ReviewSeed[]>();

/** What customers wrote before the start, newest first. Their stars come to the business's rating. */
export function sampleReviews(business: Business, startedAt: number): Review[] {
  // An empty list counts as known too, since `??` passes over undefined and null only.
  const seeds = known.get(business.id) ?? writeReviews(business);
  known.set(business.id, seeds);
  // The first seed is the newest, so it gets the highest id. With 46 seeds business 101 has the
  // ids 101046 down to 101001; beyond 1,000 seeds they would run into those of business 102. Dates
  // go back from 0.4 days before the start in steps of 4.3 days: 0.4, 4.7, 9.0.
  return seeds.map((seed, index) => ({
    ...seed,
    id: business.id * 1000 + seeds.length - index,
    createdAt: startedAt - (index * 4.3 + 0.4) * DAY,
  }));
}

function writeReviews({ id, slug, menu, rating, reviewCount }: Business): ReviewSeed[] {
  // Without a rating there is no average to aim for, so there are no reviews, not even the
  // unpublished ones.
  if (!rating) return [];
  const chance = createChance(`${slug} reviews`);
  // A `reviewCount` of 0 is kept and gives no published reviews; a number is drawn only when it is
  // missing.
  const count = reviewCount ?? Math.floor(chance.between(9, 34));
  const words = !menu ? service : FOOD.includes(menu) ? food : shop;
  // Counts the comments written so far in each tone, which is the turn that `phrase` needs to
  // avoid repeats.
  const written = { good: 0, fair: 0, bad: 0 };
  const published = starsFor(rating, count, chance).map((stars): ReviewSeed => {
    const [first, last] = chance.pick(NAMES);
    const tone = stars > 3 ? 'good' : stars === 3 ? 'fair' : 'bad';
    // A sole review has stars but no text.
    const isSilent = count === 1 || chance.between(0, 1) < 0.2;
    // The counter goes up only when a text is asked for, so silent reviews leave no gap in the
    // turns.
    const comment = isSilent ? '' : phrase(words[tone], written[tone]++);
    const serviceId = chance.between(0, 1) < 0.3 ? id * 100 + 1 : undefined;
    return { author: { first, last }, stars, comment, status: 'approved', serviceId };
  });
  // The unpublished ones go first and thereby become the newest, with the highest ids.
  return id === MODERATED ? [...unpublished, ...published] : published;
}

/** Each language in its turn. Nobody writes what somebody else has written: later ones say two things. */
function phrase(languages: [string, ...string[]][], turn: number): string {
  const sentences = languages[turn % languages.length]!;
  // How often this language has had its turn: with three languages, turns 0, 1 and 2 are round 0,
  // and turn 3 is English again in round 1.
  const round = Math.floor(turn / languages.length);
  const [one, other] = [round, round + 1].map((index) => sentences[index % sentences.length]!);
  // With two sentences, rounds 0 and 1 use one each, rounds 2 and 3 join them in both orders, and
  // from round 4 on the comment is empty. A single sentence is not joined with itself, so it is
  // used once.
  if (round < sentences.length) return one!;
  return round < 2 * sentences.length && one !== other ? `${one} ${other}` : '';
}

/** So many times one to five stars that they come to an average. */
function starsFor(average: number, count: number, { between }: ReturnType<typeof createChance>) {
  // Everyone starts with five stars, and the surplus is then taken away at random. For an average
  // of 4.6 over 10 reviews that is 50 - 46 = 4 stars. The average must be at least 1, or the loop
  // would never end.
  const stars = Array.from({ length: count }, () => 5);
  let tooMany = count * 5 - Math.round(average * count);
  while (tooMany > 0) {
    const index = Math.floor(between(0, count));
    // Takes no more than is still surplus and leaves at least one star. A review that is already
    // down to one gives 0, and the loop draws another.
    const off = Math.min(tooMany, Math.floor(between(1, 4)), stars[index]! - 1);
    stars[index]! -= off;
    tooMany -= off;
  }
  return stars;
}
