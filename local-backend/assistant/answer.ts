/*
 * Decides what kind of answer a message to the assistant gets. The checks run from the most
 * definite to the vaguest: a quick action, ingredients of a recipe, an errand such as an order, a
 * reply to a question that was asked back, a follow-up, a named place, and at last a plain search.
 * The first that applies wins, so their order matters. Follow-ups rest on chat.last, which holds
 * the previous wish, how much of it was shown and from which place.
 */
import { wholeNumber } from '../protocol';
import type { State } from '../state';
import { search } from './answerSearch';
import { ERRAND_ANSWERS, findNamedOrder, QUICK_ACTIONS } from './errandAnswers';
import { notion, type NotionName } from './notions';
import { answerIngredients } from './recipes';
import type { Answer, Chat, Question } from './records';
import { showPlaces } from './replies';
import { findItems, findNamedPlace, type Search } from './search';
import { say } from './sentences';
import { type Topic, understand, type Wish } from './understand';
import { toWords } from './words';

export function answer(question: Question, state: State): Answer {
  const act = QUICK_ACTIONS.get(question.quickAction ?? '');
  if (act) return act(question, state);
  const ingredients = answerIngredients(question, state);
  if (ingredients) return ingredients;

  const place = findNamedPlace(state, question.text);
  // The name of a place is a question by itself.
  const wish = understand(place ? `show ${place.rest}` : question.text);
  // An order can also be meant without any word for it, just by its number.
  const errand = wish.errand ?? (findNamedOrder(question, state) && 'order');
  if (errand) return ERRAND_ANSWERS[errand](question, state);
  const chosen = findChoice(question, wish);
  // The chosen question goes through all the steps again. With a sector set, findChoice returns
  // nothing the second time, so this doesn't go round in circles.
  if (chosen) return answer(chosen, state);
  const followUp = answerFollowUp(question, wish, state);
  if (followUp) return followUp;
  if (place) {
    const businessId = place.business.id;
    if (wish.topics.length) return search(question, { ...wish, businessId }, state);
    // The place is remembered without topics, so a follow-up that only narrows stays within it.
    question.chat.last = { wish: { topics: [], businessId }, shown: 0, placeId: businessId };
    return showPlaces(question, [place.business], state);
  }
  if (wish.isUnclear && !question.sector && !wish.highestPrice && !wish.isForCart) {
    return answerFromSamePlace(question, wish, state) ?? askBack(question);
  }
  const sector = question.sector === 'all' ? undefined : (question.sector ?? wish.sector);
  // Choosing "all" leaves the sector open, and as question.sector is then set, the customer isn't
  // asked back again. A wish that names nothing is filled in with the meal of the hour.
  const wanted = { ...wish, sector, topics: isOpenToAll(wish) ? [mealOf(question)] : wish.topics };
  return search(question, { ...wanted, businessId: findCartPlace(question, wanted, state) }, state);
}

/** Who is asked back may type what stands on a button. */
function findChoice(question: Question, { sector, topics }: Wish): Question | undefined {
  // The last message has to be the assistant's question here, so this must run before the new
  // message is added to the chat.
  const asked = question.chat.messages.at(-1)?.answer?.clarification;
  if (!asked || question.sector) return undefined;
  // After "water" was asked back about, "from the market" becomes the question "water" with the
  // sector market.
  if (sector && !topics.length) return { ...question, text: asked.original_query, sector };
  const said = toWords(question.text);
  const option = asked.options.find(({ label = '' }) => toWords(label) === said);
  const text = option?.canonical_query;
  // An option that stands for the very words just typed is passed over, as it would only lead back
  // here.
  return text && toWords(text) !== said ? { ...question, text } : undefined;
}

/** Whether it says no more than that there should be something. */
const isOpenToAll = ({ topics, sector, cityId, isOpen, isDiscounted, ...wish }: Wish) =>
  !(topics.length || sector || cityId || isOpen || isDiscounted) &&
  !(wish.highestPrice || wish.isForPlaces);

/** What people eat at this hour. */
const mealOf = ({ context }: Question): Topic =>
  notion(MEALS.get(String(context.meal_period)) ?? 'dinner');

/**
 * Periods that aren't listed, and a missing one, fall back to dinner in mealOf.
 */
const MEALS = new Map<string, NotionName>([
  ['early_morning', 'breakfast'],
  ['breakfast', 'breakfast'],
  ['lunch', 'lunch'],
  ['afternoon_snack', 'sweets'],
  ['late_night', 'lateSnack'],
]);

/** What is added comes from where the cart is from, if they have it: another place means another cart. */
function findCartPlace({ context }: Question, wish: Search, state: State) {
  const businessId = wholeNumber(context.cart_business_id);
  // The cart's place is used only if it has everything that was asked for; otherwise the search
  // covers all places.
  const isSold = wish.isForCart && businessId && findItems(state, { ...wish, businessId }).isWhole;
  return isSold ? businessId : undefined;
}

const askBack = ({ text, language }: Question): Answer => ({
  reply: say('fromWhere', language),
  result_type: 'clarification',
  clarification: {
    original_query: text,
    options: [{ intent: 'market' }, { intent: 'restaurant' }, { intent: 'all' }],
  },
});

/** A drink is to go with what was shown before it. */
function answerFromSamePlace(question: Question, { topics }: Wish, state: State) {
  const businessId = question.chat.last?.placeId;
  const isThere = businessId && findItems(state, { topics, businessId }).isWhole;
  return isThere
    ? search(question, { topics, businessId }, state, 0, 'current_business')
    : undefined;
}

/** "Cheaper options (pizza)" narrows what was shown before, and "Show more" goes on with it. */
function answerFollowUp(question: Question, wish: Wish, state: State): Answer | undefined {
  const { chat, text } = question;
  // "Cheaper options (pizza)" splits into "Cheaper options" and "pizza". Without brackets both
  // parts are empty.
  const [, addition = '', inBrackets = ''] = /^(.*?)\s*\((.+)\)\s*$/s.exec(text) ?? [];
  // The brackets count only if they repeat an earlier message of the customer word for word.
  // Otherwise the whole text is read as a normal wish.
  const about = chat.messages.find((one) => one.role === 'user' && one.text === inBrackets);
  const added = about ? understand(addition) : wish;
  const { isCheap, isOpen, isDiscounted, isMore, cityId, highestPrice, people, topics } = added;
  // Unwanted things add up over the chat, while the other limits below are replaced by newer ones.
  const unwanted = [...(chat.last?.wish.unwanted ?? []), ...added.unwanted];
  const shown = chat.messages.at(-1)?.answer;
  if (added.isAboutShown && !topics.length && shown?.items?.length) {
    return { ...shown, reply: say('onCards', question.language) };
  }
  // Without a remembered search, the question quoted in brackets takes its place.
  const last: Chat['last'] = chat.last ?? (about && { wish: understand(about.text), shown: 0 });
  const narrows =
    added.unwanted.length > 0 ||
    [isMore, isCheap, isOpen, isDiscounted, cityId, highestPrice, people].some(Boolean);
  // A new topic or sector makes it a question of its own, unless brackets tie it to an earlier
  // one.
  const isAboutLast = narrows && !topics.length && !added.sector && !added.isForCart;
  if (!last || !(about || isAboutLast)) return undefined;
  // The old wish is repeated unchanged from the first result not yet shown.
  if (isMore) return search(question, last.wish, state, last.shown);
  if (topics.length) {
    // A drink to go with it comes from the same place, if they have any.
    const together = answerFromSamePlace(question, added, state);
    return together ?? search(question, { topics }, state);
  }
  // What is said now wins and the rest is kept: after "pizza", "under 8,000" still looks for
  // pizza, with that limit.
  const narrower = {
    isCheap: isCheap || last.wish.isCheap,
    isOpen: isOpen || last.wish.isOpen,
    isDiscounted: isDiscounted || last.wish.isDiscounted,
    cityId: cityId ?? last.wish.cityId,
    highestPrice: highestPrice ?? last.wish.highestPrice,
    people: people ?? last.wish.people,
    unwanted,
  };
  return search(question, { ...last.wish, ...narrower }, state);
}
