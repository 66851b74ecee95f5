import { pointsOf } from '../account/points';
import { cities } from '../data/places';
import { findBusiness } from '../directory/businesses';
import { findMenu } from '../menus/catalogue';
import { afterDiscount } from '../menus/prices';
import { businessTypeOf } from '../menus/settings';
import { PICKED_UP, progressOf } from '../orders/progress';
import { wholeNumber } from '../protocol';
import type { Language } from '../records';
import type { State } from '../state';
import { describeFoundBusiness, describeFoundItem, isForAdults, needsNoChoice } from './describe';
import { answerCook, answerIngredients } from './recipes';
import type { Answer, Chat, Question } from './records';
import { findBusinesses, findItems, type FoundItem, type Search } from './search';
import { say, type Sentence } from './sentences';
import { type Sector, type Topic, understand, type Wish } from './understand';

type Answerer = (question: Question, state: State) => Answer;

const SHOWN = 6;

export function answer(question: Question, state: State): Answer {
  const act = QUICK_ACTIONS.get(question.quickAction ?? '');
  if (act) return act(question, state);
  const ingredients = answerIngredients(question, state);
  if (ingredients) return ingredients;

  const wish = understand(question.text);
  if (wish.errand) return ERRANDS[wish.errand](question, state);
  const followUp = answerFollowUp(question, wish, state);
  if (followUp) return followUp;
  if (wish.isUnclear && !question.sector && !wish.highestPrice && !wish.isForCart) {
    return askBack(question);
  }
  const sector = question.sector === 'all' ? undefined : (question.sector ?? wish.sector);
  const wanted = { ...wish, sector };
  return search(question, { ...wanted, businessId: findCartPlace(question, wanted, state) }, state);
}

/** What is added comes from where the cart is from, if they have it: another place means another cart. */
function findCartPlace({ context }: Question, wish: Search, state: State) {
  const businessId = wholeNumber(context.cart_business_id);
  const isSold = wish.isForCart && businessId && findItems(state, { ...wish, businessId }).isWhole;
  return isSold ? businessId : undefined;
}

const tell = (
  { language }: Question,
  sentence: Sentence,
  values?: Record<string, string | number>,
): Answer => ({ reply: say(sentence, language, values), result_type: 'assistant_message' });

const askBack = ({ text, language }: Question): Answer => ({
  reply: say('fromWhere', language),
  result_type: 'clarification',
  clarification: {
    original_query: text,
    options: [{ intent: 'market' }, { intent: 'restaurant' }, { intent: 'all' }],
  },
});

/** "Cheaper options (pizza)" narrows what was shown before, and "Show more" goes on with it. */
function answerFollowUp(question: Question, wish: Wish, state: State): Answer | undefined {
  const { chat, text } = question;
  const [, addition = '', inBrackets = ''] = /^(.*?)\s*\((.+)\)\s*$/s.exec(text) ?? [];
  const about = chat.messages.find((one) => one.role === 'user' && one.text === inBrackets);
  const added = about ? understand(addition) : wish;
  const { isCheap, isOpen, isDiscounted, isMore, topics } = added;
  const last: Chat['last'] = chat.last ?? (about && { wish: understand(about.text), shown: 0 });
  if (!last || !(about || (isMore && !topics.length))) return undefined;
  if (isMore) return search(question, last.wish, state, last.shown);
  if (topics.length) {
    // A drink to go with it comes from the same place.
    const { placeId } = last;
    return search(
      question,
      { topics, businessId: placeId },
      state,
      0,
      placeId && 'current_business',
    );
  }
  const narrower = {
    isCheap: isCheap || last.wish.isCheap,
    isOpen: isOpen || last.wish.isOpen,
    isDiscounted: isDiscounted || last.wish.isDiscounted,
  };
  return search(question, { ...last.wish, ...narrower }, state);
}

function search(
  question: Question,
  wish: Search,
  state: State,
  from = 0,
  reason?: string | 0,
): Answer {
  const { language, chat, homeCity } = question;
  const found = findItems(state, wish, homeCity);
  const isForItems = wish.businessId || wish.highestPrice;
  const places = isForItems ? [] : findBusinesses(state, wish, homeCity);
  const isForPlaces = places.length > 0 && !(found.isWhole && wish.topics.length);
  if (isForPlaces) {
    chat.last = { wish, shown: from + SHOWN };
    return showPlaces(question, places.slice(from, from + SHOWN), state);
  }

  const items = found.items.slice(from, from + SHOWN);
  if (!items.length) return from ? tell(question, 'noMore') : explainNothing(question, wish, state);
  chat.last = { wish, shown: from + SHOWN, placeId: items[0]!.business.id };
  const handy = wish.isForCart && items.find((one) => needsNoChoice(one));
  if (handy) return propose(question, handy, wish.people);
  return {
    ...showItems(question, items, state, opening(items, wish, state)),
    ...(reason && { search_scope: { reason, intent: wish.sector ?? 'restaurant' } }),
    reply: say(opening(items, wish, state), language, { people: wish.people ?? 0 }),
  };
}

const isOpenNow = ({ business }: FoundItem, state: State) =>
  findBusinesses(state, { topics: [], isOpen: true, businessId: business.id }).length > 0;

function opening(items: FoundItem[], wish: Search, state: State): Sentence {
  if (!items.some((item) => isOpenNow(item, state))) return 'allClosed';
  if (wish.isCheap) return 'cheapest';
  if (wish.isDiscounted) return 'discounted';
  return wish.people && !needsNoChoice(items[0]!) ? 'forPeople' : 'items';
}

const showItems = (
  { language }: Question,
  items: FoundItem[],
  state: State,
  sentence: Sentence = 'items',
): Answer => ({
  reply: say(sentence, language),
  result_type: 'items',
  items: items.map((item) => describeFoundItem(item, state, language)),
});

const showPlaces = (
  { language }: Question,
  places: ReturnType<typeof findBusinesses>,
  state: State,
  sentence: Sentence = 'businesses',
): Answer => ({
  reply: say(sentence, language),
  result_type: 'businesses',
  businesses: places.map((place) => describeFoundBusiness(place, state, language)),
});

/** What stood in the way, and what there is instead. */
function explainNothing(question: Question, wish: Search, state: State): Answer {
  const { language, homeCity, text } = question;
  const { highestPrice, cityId } = wish;
  const dearer = { ...wish, highestPrice: undefined, isCheap: true };
  const items = highestPrice ? findItems(state, dearer, homeCity).items.slice(0, 3) : [];
  if (highestPrice && items.length) {
    const price = `${highestPrice.toLocaleString('en')} IQD`;
    return {
      ...showItems(question, items, state),
      reply: say('tooDear', language, { price }),
    };
  }
  const city = cities.find(({ id }) => id === cityId);
  const isElsewhere = findItems(state, { ...wish, cityId: undefined }).items.length > 0;
  const reply =
    city && isElsewhere
      ? say('notInCity', language, { city: city.name[language] })
      : say('nothing', language, { question: text.slice(0, 60) });
  return { reply, result_type: 'items', items: [] };
}

function propose(
  { language, chat }: Question,
  { item, business, currency }: FoundItem,
  quantity = 1,
): Answer {
  const proposal_id = `${chat.id}-${chat.messages.length}`;
  return {
    reply: say('proposal', language),
    result_type: 'assistant_message',
    meta: {
      cart_action_proposal: {
        proposal_id,
        item_id: item.id,
        item_name: item.name[language],
        price: afterDiscount(item.price, item),
        currency,
        quantity,
        business_id: business.id,
        business_name: business.name[language],
      },
    },
  };
}

const notion = (finds: RegExp): Topic => ({ finds });
const DRINKS = notion(/drinks|juice|cola|lemonade|ayran|^water|iced/);
const SIDES = notion(/salad|starters|soup|sides|fries|hummus|bread/);
const ANYTHING = notion(/./);

/** What goes with the cart, from where the cart is from. */
const fromCart =
  (...topics: Topic[]): Answerer =>
  (question, state) => {
    const businessId = wholeNumber(question.context.cart_business_id);
    if (!businessId || !question.context.cart_item_count) return tell(question, 'emptyCart');
    const items = topics
      .flatMap((topic) => findItems(state, { topics: [topic], businessId }).items)
      .slice(0, SHOWN);
    if (!items.length) return tell(question, 'noMore');
    return {
      ...showItems(question, items, state, 'complements'),
      search_scope: { reason: isMarketCart(question, state) ? 'cart_market' : 'cart_restaurant' },
    };
  };

/** The phone doesn't always know what kind of business its cart is from. */
const isMarketCart = ({ context }: Question, { businesses }: State) => {
  const owner = businesses.find(({ id }) => id === wholeNumber(context.cart_business_id));
  return !!owner && businessTypeOf(owner) === 'market';
};

const deals =
  (sector?: Sector): Answerer =>
  (question, state) =>
    search(question, { topics: [ANYTHING], sector, isDiscounted: true }, state);

const showPopular: Answerer = (question, state) => {
  const places = findBusinesses(state, { topics: [] }, question.homeCity);
  const loved = places
    .filter((place) => place.rating >= 4.5 && !isForAdults(place))
    .slice(0, SHOWN);
  return showPlaces(question, loved, state, 'popular');
};

const completeCart = fromCart(DRINKS, SIDES, ANYTHING);

/** What the app's own buttons ask for. */
const QUICK_ACTIONS = new Map<string, Answerer>([
  ['market_deals', deals('market')],
  ['food_deals', deals('restaurant')],
  ['deals', deals()],
  ['popular_businesses', showPopular],
  ['complete_order', completeCart],
  ['suggest_complements', completeCart],
  ['restaurant_drinks_same_business', fromCart(DRINKS)],
  ['restaurant_sides_same_business', fromCart(SIDES)],
]);

const speak =
  (language: Language, code: string): Answerer =>
  () => ({
    reply: say('language', language),
    result_type: 'assistant_message',
    meta: { language_changed: true, new_language: code },
  });

const ERRANDS: Record<NonNullable<Wish['errand']>, Answerer> = {
  english: speak('en', 'en'),
  arabic: speak('ar', 'ar'),
  kurdish: speak('ckb', 'ku'),
  thanks: (question) => tell(question, 'thanks'),
  greeting: (question) => tell(question, 'greeting', { name: question.person.name }),
  support: (question) => tell(question, 'support'),
  cook: answerCook,
  popular: showPopular,
  complete: completeCart,
  points: (question, state) =>
    tell(question, 'points', { points: pointsOf(question.person, state).toLocaleString('en') }),
  cart: (question, state) => describeCart(question, state),
  order: (question, state) => tellOfOrder(question, state),
  reorder: (question, state) => repeatOrder(question, state),
};

function describeCart(question: Question, state: State): Answer {
  const { context } = question;
  if (!context.cart_item_count) return tell(question, 'emptyCart');
  const actions = isMarketCart(question, state)
    ? ['suggest_complements']
    : ['restaurant_drinks_same_business', 'restaurant_sides_same_business'];
  return {
    reply: say('cart', question.language),
    result_type: 'cart',
    cart: {
      business_id: context.cart_business_id,
      business_name: context.cart_business_name,
      business_type: context.cart_business_type,
      item_count: context.cart_item_count,
    },
    suggested_actions: ['open_cart', ...actions].map((type) => ({ type })),
  };
}

const ordersOf = ({ person }: Question, { orders }: State) =>
  orders
    .filter(({ customerId, rejection }) => customerId === person.id && !rejection)
    .sort((one, other) => other.placedAt - one.placedAt);

function tellOfOrder(question: Question, state: State): Answer {
  const order = ordersOf(question, state).find((one) => progressOf(one).status !== 'delivered');
  if (!order) return tell(question, 'noOrder');
  const { stage } = progressOf(order);
  const business = findBusiness(state, order.businessId).name[question.language];
  const sentence = stage >= PICKED_UP ? 'onTheWay' : stage >= 2 ? 'preparing' : 'waiting';
  return tell(question, sentence, { business, order: `#${order.id}` });
}

function repeatOrder(question: Question, state: State): Answer {
  const [last] = ordersOf(question, state);
  const menu = last && findMenu(state, last.businessId);
  if (!menu) return tell(question, 'neverOrdered');
  const business = findBusiness(state, last.businessId);
  const items = last.lines.flatMap(({ itemId }) => {
    const item = menu.find(itemId);
    return item ? { item, business, currency: menu.currency } : [];
  });
  return {
    ...showItems(question, items, state),
    reply: say('lastOrder', question.language, { business: business.name[question.language] }),
  };
}
