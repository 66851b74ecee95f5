import { StyleSheet, View } from 'react-native';

import { textIn } from '@/i18n/i18n';
import { LANGUAGE_NAMES, LANGUAGES } from '@/i18n/languageNames';
import { isRTL, type AppLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { DirectedView } from '@/platform/DirectedView';
import { showToast } from '@/platform/toast';

interface Props {
  open: boolean;
  onClose: () => void;
}

export function LanguageSheet({ open, onClose }: Props) {
  const { locale, changeLocale } = useLocale();
  const text = useText();

  async function choose(language: AppLanguage) {
    onClose();
    // Only then are the language's texts there.
    await changeLocale(language);
    showToast({ kind: 'success', title: textIn(language)('common.success') });
  }

  return (
    <Sheet
      open={open}
      onClose={onClose}
      title={text('navigation.selectLanguage')}
      closeLabel={text('common.close')}
      maxHeight={400}
    >
      <View role="radiogroup" style={styles.choices}>
        {LANGUAGES.map((language) => {
          const current = language === locale;
          return (
            // Each language stands where its own readers begin.
            <DirectedView key={language} direction={isRTL(language) ? 'rtl' : 'ltr'}>
              <Touchable
                role="radio"
                aria-checked={current}
                onPress={() => choose(language)}
                style={[styles.choice, current && styles.current]}
              >
                <Row justify="space-between">
                  <Text
                    weight={current ? 'bold' : 'regular'}
                    color={current ? ZEZ_COLORS.purple : ZEZ_COLORS.text}
                  >
                    {text(LANGUAGE_NAMES[language])}
                  </Text>
                  {current ? (
                    <Icon icon="solar:check-circle-bold" width={22} color={ZEZ_COLORS.purple} />
                  ) : null}
                </Row>
              </Touchable>
            </DirectedView>
          );
        })}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 4, padding: 8, paddingTop: 0 },
  choice: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: config.radius.small,
  },
  current: { backgroundColor: ZEZ_COLORS.softPurple },
});
