/*
 * Feeds hand-made server bodies through `readReply` and stored lists through
 * `mapStoredAiMessages`, then checks the records that come out. The two fixtures below serve both
 * ways in, so a change to one of them shifts what several tests expect. `toMatchObject` compares
 * only the fields it names, but an array in it must match in length, so a card too many fails as
 * well.
 */
import { mapStoredAiMessages, readReply } from './readAnswers';

/**
 * The price is a text here and has to come out as the number 5000 in the stored recipe further
 * down.
 */
const kebab = { id: 3, business_id: 9, name: 'Kebab', name_ku: 'کەباب', price: '5000' };
const grill = { business_id: 9, name: 'Grill' };

test('a reply of an unknown kind shows its businesses, and only those', () => {
  // No known kind matches 'weird', so the presence of businesses decides and the item is left out.
  // `count` is 2 because it is taken before the null is dropped, though one card remains. The
  // message id of 0 must survive as an id.
  const { answer, session } = readReply(
    {
      data: { result_type: 'weird', businesses: [grill, null], items: [kebab], message_id: 0 },
      session: { session_uuid: 's1' },
    },
    'kebab',
  );
  expect(answer).toMatchObject({
    resultType: 'businesses',
    businesses: [{ id: 9, name: { en: 'Grill', ar: 'Grill' } }],
    items: [],
    serverMessageId: 0,
    canonicalQuery: 'kebab',
    meta: { limit: 10, count: 2 },
  });
  expect(session).toMatchObject({ id: 's1', title: '' });
});

// The rows lose their cards at different points: the kind shows none, the cart is no record, the
// items are no list, the question overrides the kind, or the body reads as an empty record.
test.each([
  ['lists that the kind has no use for', { result_type: 'assistant_message', items: [kebab] }],
  ['a cart that is none', { result_type: 'cart', cart: 'full' }],
  ['an object in place of a list', { result_type: 'items', items: { a: kebab } }],
  ['cards beside a question', { result_type: 'items', needs_clarification: true, items: [kebab] }],
  ['nothing at all', null],
])('a reply with %s shows no cards', (_, body) => {
  const { items, businesses, cart } = readReply(body, 'kebab').answer;
  expect([items, businesses, cart]).toEqual([[], [], null]);
});

test.each([
  ['ckb', 'ku'],
  ['AR ', 'ar'],
  ['fr', null],
  ['constructor', null],
])('the app is asked to speak %p', (new_language, language) => {
  const meta = { language_changed: true, new_language };
  expect(readReply({ reply: 'Hi', meta }, '').newLanguage).toBe(language);
});

test('a question back to the user offers each way to understand it once', () => {
  // Five records give three options: 'CAFE' is lowercased and gets the same key as 'cafe', and a
  // label alone leaves nothing to ask for. A label key unknown to the app falls back to the usual
  // one.
  const options = [
    { intent: 'cafe' },
    { intent: 'CAFE' },
    { label: 'Nothing behind it' },
    { canonical_query: 'cola', label: 'Cola', label_key: 'aiAssistant.nowhere' },
    { quick_action: 'market_deals', label_key: 'constructor' },
  ];
  const ask = (clarification: object) =>
    readReply({ needs_clarification: true, query: 'water', clarification }, '').answer
      .clarification;
  expect(ask({ options })).toMatchObject({
    originalQuery: 'water',
    options: [
      { intent: 'cafe', label: '', labelKey: 'aiAssistant.intentCafeSnack', productQuery: '' },
      { label: 'Cola', productQuery: 'cola' },
      { quickAction: 'market_deals', labelKey: 'aiAssistant.quickActions.marketDeals' },
    ],
  });
  expect(ask({})!.options.map(({ intent }) => intent)).toEqual(['market', 'restaurant', 'all']);
  expect(ask({ options: [] })!.options).toEqual([]);
});

test('a recipe offers its parts, those of dolma for one that nobody knows', () => {
  // 'pizza' has no groups of its own, so the six of dolma stand in. A single selection named by
  // the server, as in the second reply, replaces them all.
  const meta = { awaiting_recipe_ingredient_selection: true, recipe_name: 'pizza' };
  const groups = readReply({ meta }, '').answer.recipeActions.map(({ group }) => group);
  expect(groups).toHaveLength(6);
  const named = { type: 'recipe_ingredient_selection', group: 'meat', label: 'Lamb' };
  const reply = {
    meta,
    suggested_actions: [named, { type: 'open_cart' }, { quick_action: 'deals' }],
  };
  expect(readReply(reply, '').answer).toMatchObject({
    recipeActions: [{ group: 'meat', label: 'Lamb' }],
    suggestedActions: [{ quickAction: 'deals', labelKey: 'aiAssistant.reviewOrder' }],
  });
});

test('a stored chat comes back with what its answers showed', () => {
  // The third message has neither text nor cards and is dropped, yet the fourth still counts from
  // place 3, in its id and in its time of 1000 + 3. 'robot' is read as the user, so its broken
  // meta is not looked at.
  const stored = [
    { id: 1, role: 'user', content: 'kebab', items: [kebab] },
    {
      id: 2,
      role: 'assistant',
      result_type: 'assistant_message',
      content: 'Here',
      businesses_preview: JSON.stringify([grill]),
      meta: '{"canonical_query":"kebab"}',
    },
    { role: 'assistant', content: '' },
    { role: 'robot', text: 'Hm', meta: '{broken' },
    {
      id: 5,
      role: 'assistant',
      meta: {
        source: 'RECIPE_think_room',
        ingredient_groups: [
          { status: 'found', items: [] },
          { label: 'Rice', items: [kebab] },
        ],
      },
    },
  ];
  const messages = mapStoredAiMessages(stored, 1000);
  expect(messages).toMatchObject([
    { id: '1', role: 'user', answer: null, createdAt: 1000 },
    {
      id: '2',
      answer: {
        serverMessageId: 2,
        resultType: 'businesses',
        businesses: [{ id: 9 }],
        canonicalQuery: 'kebab',
      },
    },
    { id: 'history-user-3', role: 'user', createdAt: 1003 },
    {
      answer: {
        ingredientGroups: [
          { key: 'ingredient-0', items: [], count: 0 },
          { key: 'Rice', items: [{ id: 3, price: 5000 }], count: 1 },
        ],
      },
    },
  ]);
  expect(messages).toHaveLength(4);
});

test('a stored answer may have the id of its question', () => {
  const stored = [
    { id: 7, role: 'user', content: 'Tea?' },
    { id: 7, role: 'assistant', content: 'Here' },
  ];
  expect(mapStoredAiMessages(stored).map(({ id }) => id)).toEqual(['7', '7-1']);
});
