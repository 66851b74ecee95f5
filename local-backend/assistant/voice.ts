/*
 * Answers a recording with a ready-made question: it checks the sound and the language, then lets
 * a count kept with the state choose the next one.
 */
import { SentFile } from '../files/SentFile';
import { ok, refuse, type SignedInHandler } from '../protocol';
import { keep } from '../state';

/** What it pretends to have heard, one after the other: it can't listen. */
const QUESTIONS: Record<string, string[]> = {
  en: ['kebab in Erbil under 10,000', 'something sweet for kids', 'Where is my order?'],
  ar: ['شي حلو للأطفال', 'كباب في أربيل تحت 10,000', 'أين طلبي؟'],
  ckb: ['پیتزا بۆ چوار کەس', 'شتێکی شیرین بۆ منداڵان', 'داواکارییەکەم لە کوێیە؟'],
};
/**
 * Exactly this length still passes.
 */
const LARGEST = 5_000_000;

const heard = keep(() => ({ count: 0 }));

export const transcribe: SignedInHandler = ({ body }, state) => {
  const { audio, language = 'ckb' } = body;
  const say = (status: number, code: string) => refuse(status, 'This can’t be heard.', { code });
  if (!(audio instanceof SentFile) || !audio.content.length) return say(422, 'invalid_audio');
  if (audio.content.length > LARGEST) return say(413, 'voice_too_large');
  // hasOwn keeps inherited names such as “toString” from passing as a language.
  const questions = Object.hasOwn(QUESTIONS, String(language)) && QUESTIONS[String(language)];
  if (!questions) return say(422, 'voice_language_unsupported');
  const kept = heard(state);
  // All languages share the count: after one Kurdish recording, an Arabic one gets the second
  // Arabic question. At 3, 3 % 3 is 0 and the first returns.
  const question = questions[kept.count % questions.length]!;
  kept.count += 1;
  return ok({
    request_id: `voice-${kept.count}`,
    transcript: question,
    normalized_text: question,
    language,
    confidence: 0.9,
    needs_confirmation: false,
  });
};
