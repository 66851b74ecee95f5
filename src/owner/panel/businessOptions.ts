import type { AppLanguage } from '@/i18n/languages';
import { textIn } from '@/i18n/i18n';

import type { OwnBusiness } from '../ownBusiness';

/** The owner's businesses, for a list to choose one from. Those without an id can't be asked about. */
export const businessOptions = (businesses: readonly OwnBusiness[], language: AppLanguage) =>
  businesses.flatMap(({ id, name }) =>
    id
      ? [
          {
            value: String(id),
            label: name[language] || textIn(language)('reviews.unnamedBusiness'),
          },
        ]
      : [],
  );
