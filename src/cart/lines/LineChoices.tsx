/*
 * Shows the label of a cart line's choices in the current language, cut after two rows, and
 * renders nothing without a label, so that no gap is left under the name.
 */
import { getLocalizedVariantDisplayText } from '@/catalogue/options/variants';
import type { MenuCartLine } from '@/core/records/cartLine';
import { useLocale } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';

import { labelOfLine } from './lineTexts';

/** What was chosen of an item, such as its portion. */
export function LineChoices({ line }: { line: MenuCartLine }) {
  const { locale } = useLocale();
  const label = labelOfLine(line, locale);
  return label ? (
    <Text anyLanguage preset="caption" numberOfLines={2}>
      {getLocalizedVariantDisplayText(label, locale)}
    </Text>
  ) : null;
}
