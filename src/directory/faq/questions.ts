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

/** The questions that most people have. */
export const listFirstQuestions = (text: TextLookup) =>
  ([1, 2, 3, 4, 5, 6, 7, 8] as const).map((number) => known(text, number));

/** All questions, in the sections of their screen. */
export const listSections = (text: TextLookup): { title: string; questions: Question[] }[] => [
  {
    title: text('faq.sections.general'),
    questions: ([1, 2, 3, 4, 5] as const).map((number) => known(text, number)),
  },
  {
    title: text('faq.sections.signUp'),
    questions: [
      known(text, 6),
      known(text, 7),
      known(text, 8),
      further(text, 'profileData', 'solar:user-id-linear'),
      further(text, 'profileLanguage', 'solar:translation-linear'),
    ],
  },
  {
    title: text('faq.sections.booking'),
    questions: [
      known(text, 9),
      known(text, 10),
      further(text, 'noFreeSlot', 'solar:users-group-rounded-linear'),
      known(text, 11),
      further(text, 'unfinishedBooking', 'solar:refresh-linear'),
    ],
  },
  {
    title: text('faq.sections.security'),
    questions: [
      known(text, 12),
      known(text, 13),
      known(text, 14),
      further(text, 'knownNumber', 'solar:smartphone-2-linear'),
      further(text, 'spam', 'solar:shield-warning-linear'),
    ],
  },
  {
    title: text('faq.sections.business'),
    questions: [
      known(text, 15),
      further(text, 'offers', 'solar:case-minimalistic-linear'),
      further(text, 'registrationFee', 'solar:card-linear'),
      further(text, 'customerOrders', 'solar:clipboard-list-linear'),
      further(text, 'customerChat', 'solar:chat-round-dots-linear'),
    ],
  },
];

type FurtherQuestion =
  | 'profileData'
  | 'profileLanguage'
  | 'noFreeSlot'
  | 'unfinishedBooking'
  | 'knownNumber'
  | 'spam'
  | 'offers'
  | 'registrationFee'
  | 'customerOrders'
  | 'customerChat';

const further = (text: TextLookup, name: FurtherQuestion, icon: string): Question => ({
  q: text(`faq.${name}.q`),
  a: text(`faq.${name}.a`),
  icon,
});

type KnownNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15;

const known = (text: TextLookup, number: KnownNumber): Question => ({
  q: text(`home.faqQ${number}`),
  a: text(`home.faqA${number}`),
  icon: ICONS[number - 1]!,
});
