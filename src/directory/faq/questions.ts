import type { TextLookup } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

import { ar } from './texts/ar';
import { en } from './texts/en';
import { ku } from './texts/ku';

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

const TEXTS = { en, ar, ku };

export const getFaqTexts = (language: AppLanguage) => TEXTS[language];

/** The questions that most people have. */
export const listFirstQuestions = (text: TextLookup) =>
  ([1, 2, 3, 4, 5, 6, 7, 8] as const).map((number) => known(text, number));

/** All questions, in the sections of their screen. */
export function listSections(text: TextLookup, language: AppLanguage) {
  const texts = getFaqTexts(language);
  const sections: Question[][] = [
    [known(text, 1), known(text, 2), known(text, 3), known(text, 4)],
    [
      known(text, 5),
      known(text, 6),
      { ...texts.profileData, icon: 'solar:user-id-linear' },
      { ...texts.profileLanguage, icon: 'solar:translation-linear' },
    ],
    [
      known(text, 9),
      known(text, 10),
      { ...texts.noFreeSlot, icon: 'solar:users-group-rounded-linear' },
      known(text, 11),
      { ...texts.unfinishedBooking, icon: 'solar:refresh-linear' },
    ],
    [
      known(text, 12),
      known(text, 13),
      known(text, 14),
      { ...texts.knownNumber, icon: 'solar:smartphone-2-linear' },
      { ...texts.spam, icon: 'solar:shield-warning-linear' },
    ],
    [
      known(text, 15),
      known(text, 7),
      { ...texts.offers, icon: 'solar:case-minimalistic-linear' },
      known(text, 8),
      { ...texts.registrationFee, icon: 'solar:card-linear' },
      { ...texts.customerOrders, icon: 'solar:clipboard-list-linear' },
      { ...texts.customerChat, icon: 'solar:chat-round-dots-linear' },
    ],
  ];
  return sections.map((questions, i) => ({ title: texts.sections[i]!, questions }));
}

type KnownNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15;

const known = (text: TextLookup, number: KnownNumber): Question => ({
  q: text(`home.faqQ${number}`),
  a: text(`home.faqA${number}`),
  icon: ICONS[number - 1]!,
});
