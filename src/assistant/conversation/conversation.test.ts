/*
 * Plays lists of actions through the reducer and checks the conversation that results, mostly by
 * the texts of its messages. The last test covers the history built from such messages. The
 * messages made here are shared by the tests, so their ids stay the same from one action to the
 * next.
 */
import { readReply } from '../protocol/readAnswers';
import { converse, EMPTY_CONVERSATION, waitsFor, type ConversationAction } from './conversation';
import { buildConversationHistory } from './history';
import { makeAnswer, makeGreeting, makeMessage } from './messages';

/**
 * Each call starts from the empty conversation, so no test sees the state of another.
 */
const play = (...actions: ConversationAction[]) => actions.reduce(converse, EMPTY_CONVERSATION);

const question = makeMessage('user', 'water', { request: { message: 'water' } });
const notice = makeMessage('system', 'No connection', { canRetry: true });
/**
 * A reply that needs clarification, so that the answer made from it has choices to press.
 */
const reply = readReply({ needs_clarification: true, reply: 'From where?' }, 'water');
const answer = makeAnswer(reply, 'en');
const session = { id: 's1', title: 'Water', preview: '', messageCount: 2, lastMessageAt: null };
const textsOf = ({ messages }: ReturnType<typeof play>) => messages.map(({ text }) => text);

test('a question that failed is asked again without a second bubble or an old notice', () => {
  const failed = play({ type: 'asked', question }, { type: 'failed', notice });
  expect(textsOf(failed)).toEqual(['water', 'No connection']);
  // Asking sets the waiting mark and failing clears it.
  expect([play({ type: 'asked', question }).isWaiting, failed.isWaiting]).toEqual([true, false]);
  // The question keeps its id, so its old bubble is taken out before it is added at the end.
  expect(textsOf(converse(failed, { type: 'asked', question }))).toEqual(['water']);
});

test('an answer is for the chat that waits for it', () => {
  const waiting = play({ type: 'asked', question });
  // The words are the same and only the id differs, because the id alone decides whose answer it
  // is.
  const other = { ...question, id: 'other' };
  expect(waitsFor(waiting, question)).toBe(true);
  const later = [
    play({ type: 'asked', question }, { type: 'answered', answer, session }),
    play({ type: 'asked', question }, { type: 'opened', conversation: EMPTY_CONVERSATION }),
    play({ type: 'asked', question: other }),
  ];
  // The first chat has its answer, the second was replaced by one that waits for nothing, and the
  // third waits, but for another question.
  expect(later.map((chat) => waitsFor(chat, question))).toEqual([false, false, false]);
});

test('typing ends what waited for a press, and changes nothing else', () => {
  const asked = play({ type: 'asked', question }, { type: 'answered', answer, session });
  expect([asked.clarifying, asked.isWaiting]).toEqual([answer.id, false]);
  const typed = converse(asked, { type: 'typed' });
  expect([typed.clarifying, textsOf(typed)]).toEqual([null, ['water', 'From where?']]);
  // With nothing left to clear, the very same object comes back, so further typing is no change of
  // state.
  expect(converse(typed, { type: 'typed' })).toBe(typed);
});

test('a chat stays the same one when an answer names only a part of it', () => {
  const untitled = { ...session, title: '' };
  const chat = play(
    { type: 'answered', answer, session },
    { type: 'answered', answer, session: untitled },
    { type: 'answered', answer, session: { ...untitled, id: '' } },
    { type: 'answered', answer, session: null },
  );
  // An empty title keeps Water, an empty id keeps s1, and no session at all keeps both.
  expect(chat.session).toEqual({ id: 's1', title: 'Water' });
});

test('a chat that was deleted elsewhere goes on as another one', () => {
  const open = play({ type: 'answered', answer, session }, { type: 'asked', question });
  expect(converse(open, { type: 'failed', notice }).session).toEqual({ id: 's1', title: 'Water' });
  // Only a chat that is gone loses its session; after any other failure the next question
  // continues it.
  expect(converse(open, { type: 'failed', notice, isChatGone: true }).session).toBeNull();
});

test('a new language greets once, at the end', () => {
  // A name with signs that mean something in a replacement string or a template: it has to come
  // out exactly as it went in.
  const greet = (language: 'ar' | 'ku') =>
    ({ type: 'languageChosen', greeting: makeGreeting(language, '$& {name}') }) as const;
  const chat = play({ type: 'asked', question }, greet('ar'), greet('ku'));
  expect(textsOf(chat)).toEqual(['water', expect.stringContaining('$& {name}')]);
  expect(textsOf(converse(chat, { type: 'languageChosen', greeting: null }))).toEqual(['water']);
});

test('the server is reminded of the last eight messages that say something', () => {
  // Even places are the user's and odd ones the assistant's. Each text is its own digit 3000
  // times, which is over the limit, and the one at 7 is blank.
  const messages = Array.from({ length: 10 }, (_, i) =>
    makeMessage(i % 2 ? 'assistant' : 'user', i === 7 ? '  ' : `${i}`.repeat(3000)),
  );
  // Once its white space is joined, the label is 202 characters long: a, a space and 200 times b.
  // Cut to 140, it keeps 138 of them.
  const meta = { recipe_label: `a \n ${'b'.repeat(200)}`, secret: 'x', constructor: 'y' };
  messages[9] = { ...messages[9]!, answer: { ...reply.answer, meta } };
  // The greeting and the notice are dropped before the counting, so the last eight are 2 to 9.
  // Then the blank 7 falls out and seven remain.
  const history = buildConversationHistory([makeGreeting('en', ''), ...messages, notice]);
  expect(history.map(({ content }) => content[0])).toEqual(['2', '3', '4', '5', '6', '8', '9']);
  expect(history[0]!.content).toHaveLength(2000);
  expect(history[0]).not.toHaveProperty('meta');
  expect(history.at(-1)).toMatchObject({
    role: 'assistant',
    result_type: 'clarification',
    meta: { recipe_label: `a ${'b'.repeat(138)}` },
  });
  expect(Object.keys(history.at(-1)!.meta!)).toEqual(['recipe_label']);
});
