/*
 * Answers questions that are errands, such as the cart, past orders or a change of language, and
 * the presses of the app's own buttons. Two tables, one by button and one by errand, lead to
 * functions of one shape that take the question and the state and return an Answer. What is in the
 * cart is known only from the context that comes with the question, while orders are read from the
 * state. Where there is nothing to tell, the reply usually offers next steps instead.
 */
import { pointsOf } from '../account/points';
import { findBusiness } from '../directory/businesses';
import { findMenu } from '../menus/catalogue';
import { businessTypeOf } from '../menus/settings';
import { hasReached, progressOf } from '../orders/progress';
import { codeOf } from '../orders/orderGroups';
import { isRecord, wholeNumber } from '../protocol';
import type { Language, Order } from '../records';
import type { State } from '../state';
import { propose, search, SHOWN } from './answerSearch';
import { isForAdults } from './describe';
import { notion } from './notions';
import { answerCook } from './recipes';
import type { Answer, Question } from './records';
import { showItems, showPlaces, tell, tellAndOffer } from './replies';
import { findItems, findPlaces } from './search';
import { say, type Sentence } from './sentences';
import type { Sector, Topic, Wish } from './understand';
import { toWords } from './words';

type Answerer = (question: Question, state: State) => Answer;

const DRINKS = notion('drinks');
const SIDES = { finds: /salad|starters|soup|sides|fries|hummus|bread/ };
/**
 * Matches any text of at least one character, for use where a topic is needed but shouldn't narrow
 * the search.
 */
const ANYTHING = { finds: /./ };

const explainEmptyCart = (question: Question) =>
  tellAndOffer(question, 'emptyCart', 'eat', 'popular', 'deals');

/** What goes with the cart, from where the cart is from. */
const fromCart =
  (...topics: Topic[]): Answerer =>
  (question, state) => {
    // A cart without a usable business id counts as empty, and so does one whose item count is
    // missing or 0.
    const businessId = wholeNumber(question.context.cart_business_id);
    if (!businessId || !question.context.cart_item_count) return explainEmptyCart(question);
    // Searching topic by topic keeps their order as the ranking: with 2 drinks and 3 sides found,
    // the drinks come first and the sides take what room is left before the cut at SHOWN.
    const items = topics
      .flatMap((topic) => findItems(state, { topics: [topic], businessId }).items)
      .slice(0, SHOWN);
    if (!items.length) return tellAndOffer(question, 'noMore', 'eat', 'popular');
    return {
      ...showItems(question, items, state, 'complements'),
      search_scope: { reason: isMarketCart(question, state) ? 'cart_market' : 'cart_restaurant' },
    };
  };

/** The phone doesn't always know what kind of business its cart is from. */
const isMarketCart = ({ context }: Question, { businesses }: State) => {
  // An id that matches no business counts as not a market, so the restaurant's drinks and sides
  // are suggested.
  const owner = businesses.find(({ id }) => id === wholeNumber(context.cart_business_id));
  return !!owner && businessTypeOf(owner) === 'market';
};

const deals =
  (sector?: Sector): Answerer =>
  (question, state) =>
    search(question, { topics: [ANYTHING], sector, isDiscounted: true }, state);

const showPopular: Answerer = (question, state) => {
  const { places } = findPlaces(state, { topics: [] }, question.homeCity);
  // A rating of exactly 4.5 is enough. Filtering comes before the cut, so places that fail don't
  // use up room.
  const loved = places
    .filter((place) => place.rating >= 4.5 && !isForAdults(place))
    .slice(0, SHOWN);
  return showPlaces(question, loved, state, 'popular');
};

/**
 * Has to stand above both tables, which read its value while the module loads.
 */
const completeCart = fromCart(DRINKS, SIDES, ANYTHING);

/** What the app's own buttons ask for. */
export const QUICK_ACTIONS = new Map<string, Answerer>([
  ['market_deals', deals('market')],
  ['food_deals', deals('restaurant')],
  ['deals', deals()],
  ['popular_businesses', showPopular],
  ['complete_order', completeCart],
  ['suggest_complements', completeCart],
  ['restaurant_drinks_same_business', fromCart(DRINKS)],
  ['restaurant_sides_same_business', fromCart(SIDES)],
]);

/**
 * The reply is already in the new language, not in the question's. The code is passed separately
 * because the app is told "ku" where the texts here use "ckb".
 */
const speak =
  (language: Language, code: string): Answerer =>
  () => ({
    reply: say('language', language),
    result_type: 'assistant_message',
    meta: { language_changed: true, new_language: code },
  });

export const ERRAND_ANSWERS: Record<NonNullable<Wish['errand']>, Answerer> = {
  english: speak('en', 'en'),
  arabic: speak('ar', 'ar'),
  kurdish: speak('ckb', 'ku'),
  yes: (question, state) => repeatProposal(question, state),
  no: (question) => tellAndOffer(question, 'whatElse', 'eat', 'popular', 'deals'),
  language: (question) => tellAndOffer(question, 'whichLanguage', 'english', 'arabic', 'kurdish'),
  thanks: (question) => tell(question, 'thanks'),
  greeting: (question) => tellAndOffer(question, 'greeting', 'eat', 'popular', 'deals'),
  support: (question) => tell(question, 'support'),
  complaint: (question, state) => apologise(question, state),
  payment: (question) => tell(question, 'payment'),
  deliveryFee: (question) => tell(question, 'deliveryFee'),
  account: (question) => tell(question, 'account'),
  address: (question) => tell(question, 'address'),
  service: (question) => tellAndOffer(question, 'service', 'popular'),
  cook: answerCook,
  popular: showPopular,
  complete: completeCart,
  // The number is written the English way in every language, so 12500 points read 12,500.
  points: (question, state) =>
    tell(question, 'points', { points: pointsOf(question.person, state).toLocaleString('en') }),
  cart: (question, state) => describeCart(question, state),
  order: (question, state) => tellOfOrder(question, state),
  reorder: (question, state) => repeatOrder(question, state),
};

function describeCart(question: Question, state: State): Answer {
  const { context } = question;
  if (!context.cart_item_count) return explainEmptyCart(question);
  // Apart from open_cart, these names are keys of QUICK_ACTIONS, so a rename has to be made in
  // both places.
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

const placedBy = ({ person }: Question, { orders }: State) =>
  orders.filter(({ customerId }) => customerId === person.id);

/** The order that a question names as the app does. */
export function findNamedOrder(question: Question, state: State) {
  const words = toWords(question.text);
  // Either the shown name or the bare id will do. Orders of one group share a code, so the first
  // of them in the state's list is the one found.
  return placedBy(question, state).find((order) =>
    [nameOf(order), String(order.id)].some((name) => words.includes(toWords(name))),
  );
}

/** What the app calls an order. One with several businesses goes by the code of the whole. */
const nameOf = ({ id, groupId }: Order) => (groupId ? codeOf({ id: groupId }) : `#${id}`);

/** The newest first. A question that names one is about that one alone. */
function ordersOf(question: Question, state: State) {
  // A named order is returned even if it was rejected, since rejected ones are dropped only below.
  // That filter also makes a new array, so the sort leaves the state's own order alone.
  const named = findNamedOrder(question, state);
  if (named) return [named];
  return placedBy(question, state)
    .filter(({ rejection }) => !rejection)
    .sort((one, other) => other.placedAt - one.placedAt);
}

/** Only a press puts something into the cart, at the price of this moment. */
function repeatProposal(question: Question, state: State): Answer {
  // The last message is still the assistant's previous answer here, because converse adds the new
  // question only after it has been answered.
  const proposal = question.chat.messages.at(-1)?.answer?.meta?.cart_action_proposal;
  const { business_id, item_id, quantity } = isRecord(proposal) ? proposal : {};
  const menu = findMenu(state, Number(business_id));
  const item = menu?.find(Number(item_id));
  // Reached when the last answer proposed nothing, and also when the proposed item has left the
  // menu since.
  if (!menu || !item) return tellAndOffer(question, 'whatElse', 'eat', 'popular', 'deals');
  const business = findBusiness(state, Number(business_id));
  // The reply follows the spread so that it replaces the text that propose brings.
  return {
    ...propose(question, { item, business, currency: menu.currency }, Number(quantity)),
    reply: say('pressToAdd', question.language),
  };
}

function apologise(question: Question, state: State): Answer {
  // Order news is added only if there is an open order; otherwise the apology stands alone,
  // without a remark that no order was found.
  const { reply } = findOpenOrder(question, state) ? tellOfOrder(question, state) : { reply: '' };
  return {
    reply: [say('sorry', question.language), reply].filter(Boolean).join(' '),
    result_type: 'assistant_message',
  };
}

/**
 * The newest order not yet delivered. A named order that was rejected also passes, and stateOf
 * then tells of the rejection.
 */
const findOpenOrder = (question: Question, state: State) =>
  ordersOf(question, state).find((one) => progressOf(one).status !== 'delivered');

function tellOfOrder(question: Question, state: State): Answer {
  const named = findNamedOrder(question, state);
  // A number of five or more digits is taken for an order's: "where is 48213" with no such order
  // says so instead of telling of another one. Shorter numbers, as in "2 burgers", are ignored.
  const [number] = / \d{5,} /.exec(toWords(question.text)) ?? [];
  if (number && !named)
    return tell(question, 'unknownOrder', { order: leftToRight(number.trim()) });
  const order = named ?? findOpenOrder(question, state);
  if (!order) return tellAndOffer(question, 'noOrder', 'reorder', 'eat');
  const business = findBusiness(state, order.businessId).name[question.language];
  return tell(question, stateOf(order), { business, order: leftToRight(nameOf(order)) });
}

/**
 * These invisible characters isolate the name, so the # of "#48213" stays on its left inside an
 * Arabic or Kurdish sentence.
 */
const leftToRight = (name: string) => `\u2066${name}\u2069`;

function stateOf(order: Order): Sentence {
  const { status } = progressOf(order);
  if (status === 'rejected' || status === 'delivered') return status;
  // The later stage is asked for first. Otherwise a collected order that has also reached
  // "confirmed" would be told as still being prepared.
  if (hasReached(order, 'collected')) return 'onTheWay';
  return hasReached(order, 'confirmed') ? 'preparing' : 'waiting';
}

function repeatOrder(question: Question, state: State): Answer {
  // Without any order, last is undefined and so is menu, which leads to the same reply as a
  // business that no longer has a menu.
  const [last] = ordersOf(question, state);
  const menu = last && findMenu(state, last.businessId);
  if (!menu) return tellAndOffer(question, 'neverOrdered', 'eat', 'popular', 'deals');
  const business = findBusiness(state, last.businessId);
  // Lines whose item has left the menu are dropped: an order of items 4, 9 and 12 with 9 gone
  // shows 4 and 12, at today's menu. Quantities aren't carried over.
  const items = last.lines.flatMap(({ itemId }) => {
    const item = menu.find(itemId);
    return item ? { item, business, currency: menu.currency } : [];
  });
  if (!items.length) return tellAndOffer(question, 'noMore', 'eat', 'popular');
  return {
    ...showItems(question, items, state),
    reply: say('lastOrder', question.language, { business: business.name[question.language] }),
  };
}
