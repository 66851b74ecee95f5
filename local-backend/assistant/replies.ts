/*
 * Builds the common kinds of answers: a plain sentence, a sentence with further questions to
 * choose from, and lists of items or places. The sentences come from say in the question's
 * language, and result_type tells which kind of content goes with them. Nothing is searched or
 * sorted here, so the order of a list is the caller's.
 */
import type { Business } from '../directory/business';
import type { State } from '../state';
import { describeFoundBusiness, describeFoundItem } from './describe';
import type { Answer, Question } from './records';
import type { FoundItem } from './search';
import { type NextStep, say, type Sentence, WORDS_OF } from './sentences';

export const tell = (
  { language }: Question,
  sentence: Sentence,
  values?: Record<string, string | number>,
): Answer => ({ reply: say(sentence, language, values), result_type: 'assistant_message' });

/** Says something, and what could be asked next. */
export const tellAndOffer = (
  question: Question,
  sentence: Sentence,
  ...next: NextStep[]
): Answer => ({
  reply: say(sentence, question.language, { name: question.person.name }),
  result_type: 'clarification',
  clarification: offer(question, next),
});

export const offer = ({ text, language }: Question, next: NextStep[]) => ({
  original_query: text,
  options: next.map((step) => {
    const words = WORDS_OF[step][language];
    // Label and query are the same words, so a choice asks exactly what it shows.
    return { canonical_query: words, label: words };
  }),
});

export const showItems = (
  { language }: Question,
  items: FoundItem[],
  state: State,
  sentence: Sentence = 'items',
): Answer => ({
  reply: say(sentence, language),
  result_type: 'items',
  items: items.map((item) => describeFoundItem(item, state, language)),
});

export const showPlaces = (
  { language }: Question,
  places: Business[],
  state: State,
  sentence: Sentence = 'businesses',
): Answer => ({
  reply: say(sentence, language),
  result_type: 'businesses',
  businesses: places.map((place) => describeFoundBusiness(place, state, language)),
});
