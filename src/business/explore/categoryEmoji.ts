/** From words in the names of categories; the first that a name contains counts. */
const EMOJI: [string, string][] = [
  ['restaurant', '🍴'],
  ['hotel', '🏨'],
  ['cafe', '☕'],
  ['barbershop', '💈'],
  ['hair salon', '💇'],
  ['nail salon', '💅'],
  ['beauty clinic', '💉'],
  ['cosmetic', '💄'],
  ['makeup', '💄'],
  ['pharmacy', '💊'],
  ['clinic', '🏥'],
  ['market', '🛒'],
  ['online shops', '🛒'],
  ['clothing store', '👗'],
  ['women', '👠'],
  ['entertainment', '🎭'],
  ['men', '👔'],
  ['kids', '👶'],
  ['nuts and sweets', '🍬'],
  ['bakery', '🍞'],
  ['travel', '✈️'],
  ['bridal', '💐'],
  ['bridal packages', '💐'],
  ['jewelry', '💎'],
  ['gold', '💎'],
  ['pet shop', '🐾'],
  ['real estate', '🏠'],
  ['lawyer', '⚖️'],
  ['education', '📚'],
  ['electronics', '📱'],
  ['artificial intelligence', '🤖'],
  ['skin', '✨'],
  ['injectables', '💉'],
  ['laser', '✨'],
  ['haircut', '✂️'],
  ['hair', '💇'],
  ['surgeries', '🏥'],
  ['body', '💪'],
  ['coloring', '🎨'],
  ['eyelash', '👁️'],
  ['brow', '👁️'],
  ['facial', '🧖'],
  ['manicure', '💅'],
  ['pedicure', '💅'],
  ['beauty salon', '🪞'],
  ['fish', '🐟'],
  ['smoker', '🚬'],
  ['burger', '🍔'],
  ['pizza', '🍕'],
  ['grill', '🍖'],
  ['vegetable', '🥬'],
  ['diet', '🥗'],
  ['flower', '💐'],
  ['dentist', '🦷'],
  ['gym', '👟'],
  ['car care', '🚗'],
];

const UNKNOWN = '📍';
const SHOP = '🏬';

/** What stands for a category, by its name and slug in English, as the words above are. */
export function getCategoryEmoji(...names: string[]) {
  const words = names.join(' ').toLowerCase().replace(/-/g, ' ');
  return EMOJI.find(([word]) => words.includes(word))?.[1] ?? UNKNOWN;
}

/** What stands for a business on the map: the sign of the first of its categories that has one. */
export const getCategoryIcon = (categories: readonly { emoji: string }[]) =>
  categories.find(({ emoji }) => emoji !== UNKNOWN)?.emoji ?? SHOP;
