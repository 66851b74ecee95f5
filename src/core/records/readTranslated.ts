import { firstText, valueAt } from '@/core/api/values';
import { toContentLanguage } from '@/i18n/languages';

import { readLocalized } from './readLocalized';
import type { ServerRecord } from './serverRecord';

/** A text that a record has in each language, as in `name_translations`, or once for all of them. */
export const readTranslated = (record: ServerRecord, field: string) =>
  readLocalized((language) =>
    firstText(
      valueAt(record, `${field}_translations.${toContentLanguage(language)}`),
      record[field],
    ),
  );
