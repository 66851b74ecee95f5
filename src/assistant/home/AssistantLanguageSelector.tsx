/*
 * Offers the app's languages as a group of chips of which the current one is selected. It changes
 * nothing itself: a press hands the language to onSelect.
 */
import { LANGUAGE_NAMES, LANGUAGES } from '@/i18n/languageNames';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { AppLanguage } from '@/i18n/languages';
import { Chip } from '@/kit/Chip';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';

interface Props {
  disabled: boolean;
  onSelect: (language: AppLanguage) => void;
}

/** In which language the assistant answers, and with it the whole app. */
export function AssistantLanguageSelector({ disabled, onSelect }: Props) {
  const text = useText();
  // The selection follows the app's locale and not the press, so a chip is marked only once the
  // language has really changed, and the mark also moves when something else changes it.
  const { locale } = useLocale();
  return (
    <Section
      icon="solar:global-linear"
      title={text('aiAssistant.chooseLanguageTitle')}
      subtitle={text('aiAssistant.chooseLanguageSubtitle')}
    >
      <Row role="radiogroup" style={{ flexWrap: 'wrap' }}>
        {LANGUAGES.map((language) => (
          <Chip
            key={language}
            text={text(LANGUAGE_NAMES[language])}
            selected={language === locale}
            disabled={disabled}
            onPress={() => onSelect(language)}
          />
        ))}
      </Row>
    </Section>
  );
}
