import { readRecord, readWord } from '@/core/api/values';
import { textIn, type MessageKey, type TextLookup } from '@/i18n/i18n';

const OWN_KEY = 'footballChallenge.';

/** The rules that stand in when the server sends none. */
export const BUILT_IN_RULES = [
  'footballChallenge.rulePredictBeforeLock',
  'footballChallenge.ruleOnePrediction',
  'footballChallenge.ruleCorrectTickets',
  'footballChallenge.ruleMatchWinner',
  'footballChallenge.ruleRewardOnce',
  'footballChallenge.ruleCanKeepPredicting',
  'footballChallenge.ruleEveryFourCorrect',
  'footballChallenge.ruleZaraveAfterFinal',
  'footballChallenge.disclaimer',
] as const satisfies MessageKey[];

/** A rule comes as a text, or as a record with the key or the words of one. */
export function readRule(entry: unknown) {
  const { translation_key, key, text, title } = readRecord(entry);
  return readWord(entry, translation_key, key, text, title) || JSON.stringify(entry);
}

/** The server writes its rules in English. Those that the app knows appear in the user's language. */
export function translateRule(rule: string, text: TextLookup) {
  const key = rule.startsWith(OWN_KEY) ? rule : RULE_TEXT_KEYS.get(normalizeRuleText(rule));
  return key ? text(key as MessageKey, rule) : rule;
}

export const normalizeRuleText = (rule: string) =>
  rule
    .toLowerCase()
    .replace(/[’']/g, '')
    .replace(/[^a-z\d]+/g, ' ')
    .trim();

const english = textIn('en');
const RULE_TEXT_KEYS = new Map<string, MessageKey>([
  ...BUILT_IN_RULES.map((key) => [normalizeRuleText(english(key)), key] as const),
  ['each match has one 50 000 zez points winner', 'footballChallenge.ruleMatchWinner'],
]);
