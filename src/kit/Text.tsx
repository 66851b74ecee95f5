import type { ReactNode } from 'react';
import { Text as NativeText, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { alignAnyLanguage, inDirection, textDirection } from '@/platform/direction';
import { readAloud } from '@/platform/readAloud';

import { getFontFamily } from './fonts';
import { keptStyle } from './keptStyle';
import { useLanguage } from './language';
import { faceOf, splitScripts } from './scripts';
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
  /** For what may be in another language than the app: its letters decide how it runs. */
  anyLanguage?: boolean;
  /** For a place that can't grow, such as the tab bar: a phone's larger texts hardly show there. */
  fixed?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text, each script in it set in its own face. */
export function Text({
  preset = 'body',
  size = PRESETS[preset].size,
  weight = PRESETS[preset].weight,
  color = PRESETS[preset].color,
  align,
  latin,
  anyLanguage,
  fixed,
  style,
  children,
  ...rest
}: Props) {
  const { language, direction } = useLanguage();
  const runs = latin ? 'ltr' : anyLanguage ? 'auto' : direction;
  const words = joinWords(children);
  return (
    <NativeText
      {...textDirection(runs)}
      {...readAloud(rest)}
      {...rest}
      maxFontSizeMultiplier={fixed ? 1.1 : undefined}
      style={[
        keptStyle({
          fontFamily:
            words === undefined ? getFontFamily(language, weight) : faceOf(words, language, weight),
          fontSize: size,
          lineHeight: Math.round(size * 1.5),
          color,
          textAlign: align,
          ...(anyLanguage && !align && alignAnyLanguage(direction)),
        }),
        style,
      ]}
    >
      {words === undefined ? children : drawScripts(inDirection(words, runs, direction), weight)}
    </NativeText>
  );
}

/** What is written, unless there is more than words. */
function joinWords(children: ReactNode): string | undefined {
  if (typeof children === 'string') return children;
  if (typeof children === 'number') return String(children);
  if (children == null || typeof children === 'boolean') return '';
  if (!Array.isArray(children)) return undefined;
  const parts = children.map(joinWords);
  return parts.includes(undefined) ? undefined : parts.join('');
}

function drawScripts(words: string, weight: Weight) {
  const latin = { fontFamily: getFontFamily('en', weight) };
  return (
    splitScripts(words)?.map((part, i) =>
      i % 2 ? (
        <NativeText key={i} style={latin}>
          {part}
        </NativeText>
      ) : (
        part
      ),
    ) ?? words
  );
}
