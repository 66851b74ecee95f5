/** @jest-environment node */
import { ar } from '../../src/i18n/dictionaries/ar';
import { en } from '../../src/i18n/dictionaries/en';
import { ku } from '../../src/i18n/dictionaries/ku';
import { type Backend, startBackend } from '../server';
import { ask as request, createClient } from '../testClient';

const NEWCOMER = '+9647500000001';
const SILVER = '+9647500000002';

let backend: Backend;
let token: string;

// One backend serves all tests here, so what a test leaves behind is still there for the next. The
// client is defined further down, which is fine because this runs only after the whole module has
// been read.
beforeAll(async () => {
  backend = await startBackend({ port: 0 });
  token = await signIn(SILVER);
});
afterAll(() => backend.close());

const { send, signIn } = createClient(() => backend);

const CART = { cart_business_id: 101, cart_business_type: 'restaurant', cart_item_count: 2 };
/**
 * The extra fields come last, so a test can replace the whole context with its own. Without a
 * session_uuid among them, a question doesn't continue an earlier chat.
 */
const ask = (message: string, locale = 'en', more = {}) =>
  send('POST', '/api/assistant/message', { message, locale, context: CART, ...more }, token);

interface Item {
  name: string;
  final_price: number;
  required_options: number[];
  business: { id: number; is_open_now: boolean };
}

// The names are expected in English for each language, so one pattern can serve several rows.
test.each([
  ['en', 'kebab in Erbil under 10,000', /^Kebab$/],
  ['ar', 'كباب بأربيل تحت ١٠ آلاف', /^Kebab$/],
  ['ku', 'کەباب لە هەولێر کەمتر لە ١٠٬٠٠٠', /^Kebab$/],
  ['ar', 'شي حلو للأطفال', /pancakes|doughnut|cupcake|waffle|ice cream/i],
  ['ku', 'پیتزا بۆ چوار کەس', /margherita|pepperoni/i],
  ['ar', 'أريد بيتزا رخيصة', /margherita/i],
  ['ku', 'پیتزایەکی هەرزانم دەوێت', /margherita/i],
])('%s: "%s" leads to something that can be ordered now', async (locale, question, name) => {
  const { data } = await ask(question, locale);
  const [first] = data.items as Item[];
  expect(first).toMatchObject({
    name: expect.stringMatching(name),
    business: { is_open_now: true },
  });
  // The limit holds for all rows, also for those that name no price.
  expect(first!.final_price).toBeLessThanOrEqual(10_000);
});

test.each([
  ['en', en.aiAssistant],
  ['ar', ar.aiAssistant],
  ['ku', ku.aiAssistant],
])('%s: the assistant knows what the buttons of the app ask', async (locale, texts) => {
  const { prompts, quickChipQueries: chips, followups } = texts;
  const typeOf = async (message: string, more = {}) =>
    (await ask(message, locale, more)).data.result_type;

  // The order has to match the list of expected kinds below, entry by entry.
  const questions = [
    prompts.mealBreakfast,
    prompts.mealLunch,
    prompts.mealDinner,
    prompts.mealLateNight,
    prompts.reorderLast,
    prompts.recipeHelp,
    prompts.trackOrder,
    prompts.zezPoints,
    chips.orders,
    chips.cart,
    chips.points,
    chips.support,
  ];
  // The four meals and the repeated order give items, and the recipe is asked back about. Of the
  // rest only the cart has a kind of its own. Promise.all keeps the order of the questions,
  // whichever answer comes first.
  expect(await Promise.all(questions.map((question) => typeOf(question)))).toEqual([
    ...Array<string>(5).fill('items'),
    'clarification',
    'assistant_message',
    'assistant_message',
    'assistant_message',
    'cart',
    'assistant_message',
    'assistant_message',
  ]);
  // The text says nothing, so the answer can come only from the quick action, which is looked at
  // before the text.
  expect(await typeOf('x', { quick_action: 'popular_businesses' })).toBe('businesses');

  const { data, session } = await ask('pizza', locale);
  // Closed places are left out, so the prices have to rise only among the items that can be
  // ordered now.
  const prices = (items: Item[]) =>
    items.filter(({ business }) => business.is_open_now).map((item) => item.final_price);
  // The brackets have to repeat "pizza" exactly as it was asked above, in the same session, or the
  // text isn't taken for a follow-up.
  const follow = async (text: string) =>
    (await ask(`${text} (pizza)`, locale, { session_uuid: session.session_uuid })).data;
  const more = await follow(followups.more);
  // The second page must not begin with the item that began the first.
  expect(more.items[0]).not.toEqual(data.items[0]);
  const cheaper = prices((await follow(followups.cheaper)).items);
  // The copy is needed because sort works in place: without it both sides would be the same list,
  // and the check would pass in any order.
  expect(cheaper).toEqual([...cheaper].sort((one, other) => one - other));
  const drinks = (await follow(followups.drinks)).items as Item[];
  // A size of 1 says two things: there are drinks at all, and they come from a single place.
  expect(new Set(drinks.map(({ business }) => business.id)).size).toBe(1);
});

test('an unclear word is asked back about, until it is known where from', async () => {
  expect((await ask('water')).data).toMatchObject({ needs_clarification: true });
  // The same word with a sector chosen isn't asked back about any more but searched for in the
  // markets.
  const { data } = await ask('water', 'en', { selected_intent: 'market' });
  expect(data.items[0].business).toMatchObject({ type: 'market' });
});

// Each row has a question, the names that must come first in the results, and the beginning of the
// reply. An empty list or an empty text means that this part isn't checked.
test.each([
  ['something spicy for four under 30,000', ['Pepperoni'], 'For 4 people'],
  ['kebab 10,000', ['Kebab'], ''],
  ['pizza 4 people', ['Margherita'], 'For 4 people'],
  ['a pizza and a cola', ['Margherita', 'Zagros Cola'], ''],
  ['shoes size 42', ['Aram shoes'], 'This is'],
  ['book a table', [], 'I only know what can be delivered'],
  ['piza', ['Margherita'], ''],
  ['im hungry', ['Kebab'], ''],
  ['a burger without onions 🍔', ['Classic burger'], ''],
  ['cat food', ['Cat food with fish, 2 kg'], ''],
  ['something for a headache', ['Paracetamol, 20 tablets'], ''],
  ['is Baraka Market open?', [], 'These places'],
  ['this is useless, the food was cold', [], 'I’m sorry'],
  ['can I pay by card', [], 'You pay in cash'],
  ['جوعان', ['Kebab'], ''],
  ['اريد بتزا لنفرين', ['Margherita'], 'For 2 people'],
  ['راسي يوجعني', ['Paracetamol, 20 tablets'], ''],
  ['الأكل وصل بارد!!', [], 'I’m sorry'],
  ['برسیمە', ['Kebab'], ''],
  ['کەباب بۆ دوو کەس', ['Kebab'], 'For 2 people'],
  ['گوڵ بۆ ژنەکەم', ['Red roses'], ''],
  ['who are you?', [], 'Hi Avin!'],
])('"%s" is understood', async (question, names, reply) => {
  const { data } = await ask(question);
  // With an empty text the pattern is just "^", which matches any reply.
  expect(data.reply).toMatch(new RegExp(`^${reply}`));
  const found = ((data.items ?? []) as Item[]).map(({ name }) => name);
  // Only as many results are compared as the row has names, and further ones are allowed.
  expect(found.slice(0, names.length)).toEqual(names);
});

test.each([
  ['which restaurants are open now?', 'businesses', 'Dukan Kebab House'],
  ['places in Baghdad', 'businesses', 'Tigris Masgouf'],
  ['bakeries in Erbil', 'businesses', 'Azadi Bakery'],
  ['where can I eat?', 'businesses', 'Dukan Kebab House'],
  ['I am hungry', 'items', 'Kebab'],
  ['what should I eat tonight?', 'items', 'Kebab'],
  ['شكو عروض اليوم', 'businesses', 'Rojin Fashion'],
  ['يا مطعم فاتح هسة؟', 'businesses', 'Dukan Kebab House'],
  ['محلات بأربيل', 'businesses', 'Dukan Kebab House'],
  ['اني جوعان', 'items', 'Kebab'],
  ['کام ڕێستۆرانت کراوەیە', 'businesses', 'Dukan Kebab House'],
  ['ئۆفەرەکانی ئەمڕۆ', 'businesses', 'Rojin Fashion'],
  ['شوێنەکانی بەغدا', 'businesses', 'Tigris Masgouf'],
  ['لە کوێ نان بخۆم؟', 'businesses', 'Dukan Kebab House'],
])('"%s" is answered with %s', async (question, kind, first) => {
  const { data } = await ask(question);
  // The key 0 picks the first entry of the list, which is called items or businesses just as the
  // kind is. The others are left open.
  expect(data).toMatchObject({ result_type: kind, [kind]: { 0: { name: first } } });
});

test.each([
  ['en', 'where is my order?', '#50231'],
  ['en', 'where is my order 50226?', '#50226'],
  ['ar', 'وين طلبي ٥٠٢٢٦', '#50226'],
  ['ku', 'داواکارییەکەم #49870 لە کوێیە؟', '#49870'],
  ['en', 'order ZZ-771', 'ZZ-771'],
  // Somebody else's.
  ['en', 'where is my order 50225?', 'You have no order 50225'],
])('%s: "%s" is answered about %s', async (locale, question, about) => {
  const { data } = await ask(question, locale);
  // The reply may wrap a number in invisible marks that keep its direction within Arabic or
  // Kurdish text. They are taken out, since one between the words and the number would break the
  // comparison.
  expect(data.reply.replace(/[\u2066\u2069]/g, '')).toContain(about);
});

test('what goes with a cart depends on where it is from, whatever the phone knows of that', async () => {
  // This context lacks the type of the business, so the assistant has to find out by itself what
  // goes with the cart.
  const context = { cart_business_id: 108, cart_item_count: 1 };
  const { data } = await ask("What's in my cart?", 'en', { context });
  expect(data.suggested_actions).toEqual([{ type: 'open_cart' }, { type: 'suggest_complements' }]);
  const { meta } = (await ask('add two colas', 'en', { context })).data;
  // The number comes from the word "two", and the place from the cart, because that place sells
  // what was asked for.
  expect(meta.cart_action_proposal).toMatchObject({ business_id: 108, quantity: 2 });
});

test.each(['en', 'ar', 'ku'])('%s: whatever the assistant offers leads on', async (locale) => {
  const gold = await signIn('+9647500000003');
  const context = { cart_item_count: 0 };
  // None of these can be answered with a plain search result, so each has to come with options.
  for (const question of ['unicorn', 'hi', 'no', "What's in my cart?", 'book a table']) {
    const { data } = await ask(question, locale, { context });
    expect(data).toMatchObject({ needs_clarification: true });
    // Each option is sent the way a press on its button would send it, without a session, so it
    // has to make sense by itself.
    for (const { canonical_query: message } of data.clarification.options) {
      const body = { message, locale, context };
      const next = (await send('POST', '/api/assistant/message', body, gold)).data;
      // An option may lead to items or to places. Both lists are put together, and it is enough
      // that one of them has entries.
      expect([...(next.items ?? []), ...(next.businesses ?? [])]).not.toEqual([]);
    }
  }
});

test('what is said next narrows what was asked before', async () => {
  // The steps below share this session and build on each other, so their order can't be changed.
  const { session } = await ask('pizza');
  const next = async (message: string) =>
    (await ask(message, 'en', { session_uuid: session.session_uuid })).data;
  const nameAll = ({ items }: { items: Item[] }) => items.map(({ name }) => name);
  expect(nameAll(await next('under 8,000'))).toContain('Margherita');
  // One exact result, not just one among others: the drink is looked for only at the place shown
  // before.
  expect(nameAll(await next('and a cola'))).toEqual(['Zagros Cola']);
  expect(nameAll(await next('a pizza, then'))).toContain('Margherita');
  expect(nameAll(await next('something else'))).not.toContain('Margherita');
});

test.each([
  ['water', 'from the market', /water, 1 L/],
  ['cook something', 'Dolma', /what do you still need/],
  ['burger', 'add the second one', /Press the button/],
  ['something sweet', 'no baklava', /Kunafa/],
])('after "%s", "%s" is understood', async (question, next, result) => {
  const { session } = await ask(question);
  const { data } = await ask(next, 'en', { session_uuid: session.session_uuid });
  // The reply and the first name are joined, so a row can expect something of either. An answer
  // without items just ends in "undefined".
  expect(`${data.reply} ${data.items?.[0]?.name}`).toMatch(result);
});

test('who agrees to a proposal sees it again, and puts it into the cart with a press', async () => {
  const { data, session } = await ask('add a cola');
  const again = await ask('yes', 'en', { session_uuid: session.session_uuid });
  const { item_id, price } = data.meta.cart_action_proposal;
  // The proposal_id isn't compared, because it contains the number of messages and so differs the
  // second time.
  expect(again.data.meta.cart_action_proposal).toMatchObject({ item_id, price });
});

test('what has no match is said so, with the nearest where there is one', async () => {
  const dear = (await ask('pizza under 1,000')).data;
  // The limit is named in the reply, and the cards show what there is without it.
  expect(dear.reply).toContain('1,000 IQD');
  expect(dear.items).not.toEqual([]);
  // No condition could be dropped here, so the list stays empty.
  expect((await ask('unicorn')).data).toMatchObject({ result_type: 'items', items: [] });
  // A message of nothing but spaces is refused before it gets an answer.
  expect((await ask('  ')).status).toBe(422);
});

test('a dish is cooked from one market, which says what it lacks', async () => {
  const { data, session } = await ask('cook dolma');
  expect(data.suggested_actions).toHaveLength(6);
  const reply = await ask('all ingredients', 'en', { session_uuid: session.session_uuid });
  const groups = reply.data.meta.ingredient_groups as { status: string; items: Item[] }[];
  // Both kinds have to occur, so the test needs a dish for which the market has some ingredients
  // but not all.
  expect(new Set(groups.map(({ status }) => status))).toEqual(new Set(['found', 'missing']));
  // A group without items adds nothing here, so only what was found is compared.
  const markets = groups.flatMap(({ items }) => items.map(({ business }) => business.id));
  expect(new Set(markets).size).toBe(1);
});

test('a question that is sent twice is two questions', async () => {
  const { session } = await ask('pizza', 'en', { client_message_id: 'user-1' });
  const { session_uuid } = session;
  const again = await ask('pizza', 'en', { client_message_id: 'user-1', session_uuid });
  // Two questions and two answers make four, although both questions carry the same
  // client_message_id.
  expect(again.session.message_count).toBe(4);
});

test('chats, answers and proposals belong to who began them', async () => {
  const stranger = await signIn(NEWCOMER);
  const { data, session } = await ask('add a cola');
  const { proposal_id } = data.meta.cart_action_proposal;
  const chat = `/api/assistant/sessions/${session.session_uuid}`;
  const rate = `/api/assistant/messages/${data.message_id}/feedback`;
  const confirm = `/api/assistant/cart-proposals/${proposal_id}/confirm`;
  // The chat is deleted last, because the steps before it need it, and the rating has to be given
  // before it can be taken back.
  const tryAll = async (who: string) => [
    (await send('GET', chat, undefined, who)).status,
    (await send('POST', rate, { rating: 'up' }, who)).status,
    (await send('DELETE', rate, undefined, who)).status,
    (await send('POST', confirm, {}, who)).status,
    (await send('DELETE', chat, undefined, who)).status,
  ];
  // The stranger goes first: after the owner's turn the chat is gone, and 404 would prove nothing.
  expect(await tryAll(stranger)).toEqual([404, 404, 404, 404, 404]);
  expect(await tryAll(token)).toEqual([200, 200, 200, 200, 200]);
  expect((await send('GET', chat, undefined, token)).status).toBe(404);
  // The comparison is exact, so an empty list of chats comes without any data field.
  expect(await send('GET', '/api/assistant/sessions', undefined, stranger)).toEqual({
    status: 200,
  });
});

// The code "ckb" is accepted for Kurdish and "ku" is refused. An empty recording gets an error of
// its own.
test.each([
  ['ckb', 'sound', { normalized_text: 'پیتزا بۆ چوار کەس' }],
  ['ckb', '', { code: 'invalid_audio' }],
  ['ku', 'sound', { code: 'voice_language_unsupported' }],
])('a recording in "%s" with "%s" in it', async (language, sound, answer) => {
  // A multipart body needs the line ends \r\n and an empty line between the head of a part and its
  // content. The x is the boundary named in the Content-Type below, and the body closes with
  // "--x--".
  const part = (head: string, content: string) =>
    `--x\r\nContent-Disposition: form-data; ${head}\r\n\r\n${content}\r\n`;
  const form = `${part('name="audio"; filename="a.m4a"', sound)}${part('name="language"', language)}--x--\r\n`;
  // The body is already finished text and not JSON, so this uses the plain request and sets the
  // token and the content type by itself.
  const reply = await request('POST', `${backend.url}/api/assistant/voice/transcribe`, form, {
    Authorization: `Bearer ${token}`,
    'Content-Type': 'multipart/form-data; boundary=x',
  });
  expect(JSON.parse(reply.text)).toMatchObject(answer);
});
