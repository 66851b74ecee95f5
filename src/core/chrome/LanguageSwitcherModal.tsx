/*
 * Lists the app's languages in a sheet and switches to the one pressed. The owner holds `isOpen`;
 * the current language comes from the locale provider, which also carries out the change. A press
 * starts the change, closes the sheet at once and calls `onChosen` when the change is complete.
 */
import { StyleSheet, View } from 'react-native';

import type { AppLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

/** Each language names itself, whatever the app speaks now. */
const LANGUAGES: { code: AppLanguage; name: string; english: string }[] = [
  { code: 'ar', name: 'العربية', english: 'Arabic' },
  { code: 'ku', name: 'کوردی', english: 'Kurdish' },
  { code: 'en', name: 'English', english: 'English' },
];

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /** The language's texts are there by then. */
  onChosen?: (language: AppLanguage) => void;
}

export default function LanguageSwitcherModal({ isOpen, onClose, onChosen }: Props) {
  const text = useText();
  const { locale, changeLocale } = useLocale();

  // Pressing the current language takes the same path, so the sheet closes and `onChosen` is
  // called for it as well.
  async function handleLanguageChange(code: AppLanguage) {
    // The promise is kept and not awaited yet, so the sheet doesn't stay open while the change is
    // under way.
    const change = changeLocale(code);
    onClose();
    // `onChosen` is held back until here, so its receiver can already use the new texts. If the
    // change fails, it is not called.
    await change;
    onChosen?.(code);
  }

  return (
    <Sheet
      open={isOpen}
      onClose={onClose}
      title={text('navigation.selectLanguage')}
      closeLabel={text('common.close')}
    >
      <ScrollView contentContainerStyle={styles.rows} role="radiogroup">
        {LANGUAGES.map(({ code, name, english }) => {
          // Compared with the provider's locale and not with the last press, so the mark moves
          // only once the app has really changed its language.
          const current = code === locale;
          // The current row has a purple ground, so its name, its second line and its icons all
          // turn white.
          const color = current ? config.colors.white : ZEZ_COLORS.text;
          return (
            <Touchable
              key={code}
              role="radio"
              aria-checked={current}
              onPress={() => handleLanguageChange(code)}
              style={[styles.row, current && styles.current]}
            >
              <Icon icon="solar:global-linear" width={24} color={color} />
              <View style={{ flex: 1 }}>
                <Text anyLanguage weight="bold" color={color}>
                  {name}
                </Text>
                <Text size={12} weight="semiBold" color={current ? color : ZEZ_COLORS.muted}>
                  {english}
                </Text>
              </View>
              {current ? <Icon icon="solar:check-circle-linear" width={24} color={color} /> : null}
            </Touchable>
          );
        })}
      </ScrollView>
    </Sheet>
  );
}

/**
 * `current` follows `row` in the style array and replaces nothing but the grey ground.
 */
const styles = StyleSheet.create({
  rows: { gap: 8, padding: 16, paddingTop: 8 },
  row: {
    minHeight: 64,
    ...config.row,
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: config.radius.medium,
    backgroundColor: config.colors.grey,
  },
  current: { backgroundColor: ZEZ_COLORS.purple },
});
