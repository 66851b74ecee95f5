/*
 * Turns a wish into an answer with cards. The function search looks for items and places, shows
 * the better match, and notes in chat.last what was shown, so that a follow-up can go on from
 * there. If nothing fits, explainNothing drops one condition at a time until something does. For a
 * cart, a single item that leaves nothing to choose becomes a proposal instead of cards.
 */
import { cities } from '../data/places';
import { readOpenness } from '../menus/hours';
import { afterDiscount } from '../menus/prices';
import type { State } from '../state';
import { needsNoChoice } from './describe';
import type { Answer, Question } from './records';
import { offer, showItems, showPlaces, tellAndOffer } from './replies';
import { findItems, findPlaces, type FoundItem, type Search, sellsMeals } from './search';
import { say, type Sentence } from './sentences';

export const SHOWN = 6;

/** Shows what fits, items or places; without any, what comes next to it. */
export function search(
  question: Question,
  wish: Search,
  state: State,
  from = 0,
  reason?: string | 0,
): Answer {
  const { language, chat, homeCity } = question;
  const found = findItems(state, wish, homeCity);
  // A given place or price limit can only be met by items, so places are then left out.
  const isForItems = wish.businessId || wish.highestPrice;
  const { places, matches } = findPlaces(state, wish, homeCity);
  // The better of the two has more of the question in it.
  const isForPlaces =
    !isForItems && places.length > 0 && (!wish.topics.length || matches > found.matches);
  if (isForPlaces) {
    // The next page starts where this one ends: from 0 the note says 6, and "show more" continues
    // at 6.
    chat.last = { wish, shown: from + SHOWN };
    return showPlaces(question, places.slice(from, from + SHOWN), state);
  }

  const items = found.items.slice(from, from + SHOWN);
  if (!items.length) {
    // Past the first page, an empty result means that the list has run out, not that nothing
    // matched.
    return from
      ? tellAndOffer(question, 'noMore', 'eat', 'popular', 'deals')
      : explainNothing(question, wish, state);
  }
  const { business } = items[0]!;
  // Noted before the branch below, so a proposal can be followed up just like cards. The place is
  // that of the first item.
  chat.last = {
    wish: { ...wish, isForMeal: sellsMeals(business) },
    shown: from + SHOWN,
    placeId: business.id,
  };
  // An item with options to choose is shown as a card instead, even if it was meant for the cart.
  if (wish.isForCart && needsNoChoice(items[0]!)) {
    return propose(question, items[0]!, wish.quantity);
  }
  // The reply comes after the spread, so it takes the place of one from showItems and can name the
  // number of people.
  return {
    ...showItems(question, items, state, opening(items, wish, state)),
    ...(reason && { search_scope: { reason, intent: wish.sector ?? 'restaurant' } }),
    reply: say(opening(items, wish, state), language, { people: wish.people ?? 0 }),
  };
}

const isOpenNow = ({ business }: FoundItem, state: State) => readOpenness(business, state).isOpen;

/**
 * The first match decides, and closed places come before the rest: if none of the items can be
 * ordered now, that matters more than a low price. The list must not be empty.
 */
function opening(items: FoundItem[], wish: Search, state: State): Sentence {
  if (!items.some((item) => isOpenNow(item, state))) return 'allClosed';
  if (wish.isCheap) return 'cheapest';
  if (wish.isDiscounted) return 'discounted';
  return wish.people && !needsNoChoice(items[0]!) ? 'forPeople' : 'items';
}

/** What stood in the way, and what there is without it. */
function explainNothing(question: Question, wish: Search, state: State): Answer {
  const { language, homeCity, text } = question;
  const { highestPrice, cityId, isDiscounted, isOpen } = wish;
  // The order is the order of trying. Each entry drops a single condition and keeps the others, so
  // the sentence names the one that was really in the way.
  const obstacles: [isThere: unknown, sentence: Sentence, without: Partial<Search>][] = [
    [highestPrice, 'tooDear', { highestPrice: undefined, isCheap: true }],
    [cityId, 'notInCity', { cityId: undefined }],
    [isDiscounted, 'noDiscount', { isDiscounted: false }],
    [isOpen, 'allClosed', { isOpen: false }],
  ];
  for (const [isThere, sentence, without] of obstacles) {
    // A condition that wasn't part of the wish can't be an obstacle, so it counts as having no
    // items and is skipped.
    const { items } = isThere ? findItems(state, { ...wish, ...without }, homeCity) : { items: [] };
    if (!items.length) continue;
    const price = `${highestPrice?.toLocaleString('en')} IQD`;
    const city = cities.find(({ id }) => id === cityId)?.name[language] ?? '';
    return {
      ...showItems(question, items.slice(0, SHOWN), state),
      reply: say(sentence, language, { price, city }),
    };
  }
  // Reached when no single condition was to blame. The question is quoted with at most 60
  // characters, and the offer gives the customer a way on.
  return {
    reply: say('nothing', language, { question: text.slice(0, 60) }),
    result_type: 'items',
    items: [],
    clarification: offer(question, ['eat', 'popular', 'deals']),
  };
}

export function propose(
  { language, chat }: Question,
  { item, business, currency }: FoundItem,
  quantity = 1,
): Answer {
  // The number of messages tells the proposals of one chat apart, so the same item proposed later
  // gets another id.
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
