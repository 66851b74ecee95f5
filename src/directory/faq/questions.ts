/*
 * Builds the FAQ's questions from a text lookup, so no wording is kept here. `SECTIONS` decides
 * what belongs together and in which order, and `readQuestion` turns an entry, be it a number or a
 * name with an icon, into a `Question`. Both exported lists go through it and have to be built
 * anew when the language changes.
 */
import type { TextLookup } from '@/i18n/i18n';

export interface Question {
  q: string;
  a: string;
  icon: string;
}

/** The icons of the questions in the dictionaries, in their order. */
const ICONS = [
  'solar:danger-circle-linear',
  'solar:global-linear',
  'solar:smartphone-linear',
  'solar:dollar-linear',
  'solar:login-2-linear',
  'solar:user-linear',
  'solar:buildings-2-linear',
  'solar:wallet-linear',
  'solar:heart-linear',
  'solar:calendar-linear',
  'solar:clock-circle-linear',
  'solar:shield-check-linear',
  'solar:lock-linear',
  'solar:key-linear',
  'solar:buildings-2-linear',
] as const;

/** By their number among those, or by a name of their own and an icon. */
const SECTIONS = {
  general: [1, 2, 3, 4, 5],
  signUp: [
    ...([6, 7, 8] as const),
    ['profileData', 'solar:user-id-linear'],
    ['profileLanguage', 'solar:translation-linear'],
  ],
  booking: [
    ...([9, 10] as const),
    ['noFreeSlot', 'solar:users-group-rounded-linear'],
    11,
    ['unfinishedBooking', 'solar:refresh-linear'],
  ],
  security: [
    ...([12, 13, 14] as const),
    ['knownNumber', 'solar:smartphone-2-linear'],
    ['spam', 'solar:shield-warning-linear'],
  ],
  business: [
    15,
    ['offers', 'solar:case-minimalistic-linear'],
    ['registrationFee', 'solar:card-linear'],
    ['customerOrders', 'solar:clipboard-list-linear'],
    ['customerChat', 'solar:chat-round-dots-linear'],
  ],
} as const;
type Section = keyof typeof SECTIONS;

/** The questions that most people have. */
export const listFirstQuestions = (text: TextLookup) =>
  ([1, 2, 3, 4, 5, 6, 7, 8] as const).map((number) => readQuestion(text, number));

/** All questions, in the sections of their screen. */
export const listSections = (text: TextLookup) =>
  (Object.keys(SECTIONS) as Section[]).map((section) => ({
    title: text(`faq.sections.${section}`),
    questions: SECTIONS[section].map((entry) => readQuestion(text, entry)),
  }));

/**
 * Numbers count from 1 and the icons from 0: entry 6 reads `home.faqQ6`, `home.faqA6` and
 * `ICONS[5]`. A pair such as `spam` reads `faq.spam.q` and `faq.spam.a` and brings its own icon. A
 * new number needs an icon at its place in `ICONS`, because the `!` keeps the compiler from
 * noticing a gap.
 */
const readQuestion = (text: TextLookup, entry: (typeof SECTIONS)[Section][number]): Question =>
  typeof entry === 'number'
    ? { q: text(`home.faqQ${entry}`), a: text(`home.faqA${entry}`), icon: ICONS[entry - 1]! }
    : { q: text(`faq.${entry[0]}.q`), a: text(`faq.${entry[0]}.a`), icon: entry[1] };
