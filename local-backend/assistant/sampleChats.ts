/*
 * Makes example chats for one customer by putting prepared questions through converse, so the
 * answers are worked out and not written down here. sampleChats plays both lists at its first
 * call, keeps the result in played and hands out copies. The times are reckoned back from the
 * start of the state, which puts the chats in the past.
 */
import { SILVER_CUSTOMER } from '../data/ids';
import type { Language } from '../records';
import type { State } from '../state';
import { converse } from './conversation';
import type { Chat } from './records';

const HOUR = 3_600_000;

/** Each kind of answer is among them. Some were a press on a button. */
const LONG_CHAT: (string | [text: string, quickAction: string])[] = [
  'Hi',
  'kebab in Erbil under 10,000',
  'Cheaper options (kebab in Erbil under 10,000)',
  'water',
  'Where is my order?',
  'How many Zez Points do I have?',
  ['Discounted market items', 'market_deals'],
  'Show more',
  'add a cola',
  "What's in my cart?",
  ['Popular businesses', 'popular_businesses'],
  'pharmacy open now',
  'Cook something tonight',
  'cook dolma',
  'all ingredients',
  'something sweet for kids',
  'Add a drink (something sweet for kids)',
  'pizza for four',
  'breakfast ideas',
  'a unicorn',
  'burger',
  'Open now? (burger)',
  'something spicy under 5,000',
  'dish soap',
  'Reorder my last order',
  ['Discounted food', 'food_deals'],
  'fresh bread and cheese',
  'masgouf in Baghdad',
  'Thanks!',
  'ice cream',
];
const KURDISH_CHAT = ['سڵاو', 'پیتزا بۆ چوار کەس', 'ئۆفەر هەیە؟ (پیتزا بۆ چوار کەس)', 'سوپاس'];

let played: Chat[] | undefined;

/** What the silver customer has talked about. It is played once, and copied for each new start. */
export function sampleChats(state: State): Chat[] {
  played ??= [
    play(state, 'ckb', 'KURDISH', KURDISH_CHAT, state.startedAt - 30 * HOUR),
    play(state, 'en', 'LONG', LONG_CHAT, state.startedAt - 3 * HOUR),
  ];
  // A deep copy, so that a caller who changes its chats leaves the kept ones as they were played.
  return structuredClone(played);
}

function play(
  state: State,
  language: Language,
  id: string,
  questions: typeof LONG_CHAT,
  begun: number,
): Chat {
  const person = state.people.find((one) => one.id === SILVER_CUSTOMER)!;
  // The second question gives the title, since both lists begin with a greeting: the long chat is
  // called "kebab in Erbil under 10,000". A list needs at least two questions.
  const chat: Chat = { id, personId: person.id, title: titleOf(questions[1]!), messages: [] };
  questions.forEach((question, index) => {
    const [text, quickAction] = typeof question === 'string' ? [question] : question;
    // Questions lie one minute apart: the third is asked at begun + 120,000 ms.
    const at = begun + index * 60_000;
    const context = {
      cart_item_count: 2,
      cart_business_id: 101,
      cart_business_name: 'Dukan Kebab House',
      cart_business_type: 'restaurant',
    };
    // The order of the questions counts, because the chat carries things over: "all ingredients"
    // needs the recipe that "cook dolma" has stored.
    converse(chat, { text, quickAction, language, person, context, at }, state);
  });
  return chat;
}

const titleOf = (question: (typeof LONG_CHAT)[number]) =>
  typeof question === 'string' ? question : question[0];
