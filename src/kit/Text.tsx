import { Text as NativeText, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { alignAnyLanguage, textDirection } from '@/platform/direction';

import { getFontFamily } from './fonts';
import { useLanguage } from './language';
import { ZEZ_COLORS } from './theme';

type Weight = 'light' | 'regular' | 'medium' | 'semiBold' | 'bold';

const PRESETS = {
  title: { size: 22, weight: 'bold', color: ZEZ_COLORS.text },
  heading: { size: 17, weight: 'bold', color: ZEZ_COLORS.text },
  body: { size: 15, weight: 'regular', color: ZEZ_COLORS.text },
  label: { size: 14, weight: 'semiBold', color: ZEZ_COLORS.text },
  caption: { size: 12, weight: 'regular', color: ZEZ_COLORS.muted },
} as const satisfies Record<string, { size: number; weight: Weight; color: string }>;

interface Props extends Omit<TextProps, 'style'> {
  preset?: keyof typeof PRESETS;
  size?: number;
  weight?: Weight;
  color?: string;
  align?: 'center' | 'justify';
  /** For what is written in Latin letters and digits in every language: amounts, phone numbers. */
  latin?: boolean;
  /** For what may be in another language than the app: its letters decide how it runs and looks. */
  anyLanguage?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text, set in the face for its language and weight. */
export function Text({
  preset = 'body',
  size = PRESETS[preset].size,
  weight = PRESETS[preset].weight,
  color = PRESETS[preset].color,
  align,
  latin,
  anyLanguage,
  style,
  ...rest
}: Props) {
  const { language, direction } = useLanguage();
  const written = latin ? 'en' : anyLanguage ? languageOf(rest.children, language) : language;
  return (
    <NativeText
      {...textDirection(latin ? 'ltr' : anyLanguage ? 'auto' : direction)}
      {...rest}
      style={[
        {
          fontFamily: getFontFamily(written, weight),
          fontSize: size,
          lineHeight: Math.round(size * 1.5),
          color,
          textAlign: align,
        },
        anyLanguage && !align && alignAnyLanguage(direction),
        style,
      ]}
    />
  );
}

/** The Arabic face serves for Kurdish too, where the app doesn't speak it. */
function languageOf(text: unknown, language: string) {
  const isArabicScript = typeof text === 'string' && /[\u0600-\u06ff]/.test(text);
  return isArabicScript && language === 'en' ? 'ar' : language;
}
