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
  const { locale } = useLocale();
  return (
    <Section
      icon="solar:global-linear"
      title={text('aiAssistant.chooseLanguageTitle')}
      subtitle={text('aiAssistant.chooseLanguageSubtitle')}
    >
      <Row role="radiogroup" style={{ flexWrap: 'wrap' }}>
        {LANGUAGES.map(({ code, name }) => (
          <Chip
            key={code}
            text={text(name)}
            selected={code === locale}
            disabled={disabled}
            onPress={() => onSelect(code)}
          />
        ))}
      </Row>
    </Section>
  );
}

const LANGUAGES = [
  { code: 'en', name: 'navigation.english' },
  { code: 'ar', name: 'navigation.arabic' },
  { code: 'ku', name: 'navigation.kurdish' },
] as const;
