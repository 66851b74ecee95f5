/*
 * Checks the assistant's requests against answers set up by answerRequests, which also gives back
 * the list of requests made. The first tests feed in unusable answers and expect a rejection, the
 * later ones look at the bodies and paths that were sent. Each test sets its own answer before it
 * calls anything.
 */
import { Sender } from '@/core/api/sender';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import {
  confirmCartActionProposal,
  deleteAiSession,
  deleteMessageFeedback,
  getAiSession,
  listAiSessions,
  sendAssistantMessage,
  submitMessageFeedback,
} from './assistantApi';

const by = new Sender();
/**
 * The spaces around the message let the test of the body see that it is trimmed.
 */
const question = {
  message: ' pizza ',
  language: 'ku' as const,
  context: {},
  history: [],
  clientMessageId: 'user-1',
};

test.each([
  ['an answer', () => sendAssistantMessage(by, question)],
  ['the chats', () => listAiSessions()],
  ['a chat', () => getAiSession('s1')],
  ['a deleted chat', () => deleteAiSession(by, 's1')],
])('a web page in place of %s is a failure', async (_, ask) => {
  // No error status is set here, so the failure has to come from what the body is.
  answerRequests(() => ({ data: '<!doctype html>', type: 'text/html' }));
  await expect(ask()).rejects.toThrow();
});

// None of these has a part of an answer, either at the top or under "data".
test.each([null, '', {}, { data: null }, { success: false }])('%j is no answer', async (data) => {
  answerRequests(() => ({ data }));
  await expect(sendAssistantMessage(by, question)).rejects.toThrow();
});

test.each([refuseConnection, () => ({ status: 500 })])('nothing is asked twice', async (answer) => {
  const requests = answerRequests(answer);
  await expect(sendAssistantMessage(by, question)).rejects.toThrow();
  // A second attempt would make this 2.
  expect(requests).toHaveLength(1);
});

test('who has asked nothing yet has no chats', async () => {
  answerRequests(() => ({ data: {} }));
  expect(await listAiSessions()).toEqual([]);
});

// The first question has no session, intent or history, so its body shows the bare fields. The
// second shows the intent in two places and the session id under two names.
test('a question says what it is about, and nothing that it has not', async () => {
  const requests = answerRequests(() => ({ data: { reply: 'Here' } }));
  await sendAssistantMessage(by, question);
  await sendAssistantMessage(by, { ...question, sessionId: 's1', intent: 'market' });
  expect(requests.map(({ body }) => body)).toEqual([
    {
      message: 'pizza',
      locale: 'ku',
      preferred_language: 'ku',
      conversation_language: 'ku',
      context: {},
      client_message_id: 'user-1',
    },
    expect.objectContaining({
      context: { selected_intent: 'market' },
      selected_intent: 'market',
      session_id: 's1',
      session_uuid: 's1',
    }),
  ]);
});

test('nothing is asked without an id, and an id stays in its place', async () => {
  const requests = answerRequests(() => ({ status: 204, data: '' }));
  await expect(confirmCartActionProposal(by, ' ')).rejects.toMatchObject({
    code: 'cart_proposal_id_missing',
  });
  // Deleting without an id quietly gives null, where confirming rejects.
  expect(await deleteMessageFeedback(by, '  ')).toBeNull();
  // Looked at before the feedback is sent, so it speaks for both calls above.
  expect(requests).toEqual([]);
  // The slashes in the id are encoded, so it remains one segment of the path. The comment loses
  // its leading space first and is then cut from 600 letters to 500.
  await submitMessageFeedback(by, '7/../8', 'down', ` ${'a'.repeat(600)}`);
  expect(requests).toMatchObject([
    {
      url: expect.stringMatching(/\/assistant\/messages\/7%2F\.\.%2F8\/feedback$/),
      body: { rating: 'down', comment: 'a'.repeat(500) },
    },
  ]);
});
