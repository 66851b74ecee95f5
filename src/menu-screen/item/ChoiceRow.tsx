/*
 * Draws one answer as a pressable row with a mark, an optional picture, text and price, and a
 * frame that stacks such rows. The rows keep no state: the parent says what is chosen and reacts
 * to the press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface RowProps {
  text: string;
  /**
   * Has to be updated by the parent after a press, since the row doesn't turn its own mark.
   */
  chosen: boolean;
  /** Several can be chosen together. */
  many?: boolean;
  /**
   * Called for a chosen row too, so whether a second press takes the answer back is up to the
   * parent. It isn't called while soldOut holds a text.
   */
  onPress: () => void;
  picture?: ReactNode;
  /** Below the text. */
  price?: ReactNode;
  /** Why it can't be chosen. */
  soldOut?: string | false;
}

/** An answer with words and a price. */
export function ChoiceRow({ text, chosen, many, onPress, picture, price, soldOut }: RowProps) {
  // One value, many, sets both the role and the shape of the mark, so that what is announced
  // matches what is seen: a checkbox with a square, or a radio with a circle. The soldOut text
  // likewise both disables the row and is shown at its end.
  return (
    <Touchable
      role={many ? 'checkbox' : 'radio'}
      aria-checked={chosen}
      disabled={!!soldOut}
      onPress={onPress}
      style={[styles.row, chosen && styles.chosen]}
    >
      <View style={[styles.mark, many && styles.square, chosen && styles.marked]}>
        {chosen ? (
          <Icon icon="material-symbols:check-rounded" width={18} color={ZEZ_COLORS.card} />
        ) : null}
      </View>
      {picture}
      <View style={styles.texts}>
        <Text
          anyLanguage
          weight={chosen ? 'semiBold' : 'regular'}
          color={soldOut ? config.colors.placeholder : chosen ? ZEZ_COLORS.purple : ZEZ_COLORS.text}
          numberOfLines={2}
        >
          {text}
        </Text>
        {price ? <Row gap={6}>{price}</Row> : null}
      </View>
      {soldOut ? <Text preset="caption">{soldOut}</Text> : null}
    </Touchable>
  );
}

/** Answers below each other, in one frame. */
export const ChoiceRows = ({ label, children }: { label: string; children: ReactNode }) => (
  <View role="group" aria-label={label} style={styles.rows}>
    {children}
  </View>
);

/**
 * The lines between rows are the frame's own background, seen through the hairline gap; a row
 * without a background of its own would take on the border colour. Clipping the overflow keeps the
 * corners of the first and last row inside the rounded frame.
 */
const styles = StyleSheet.create({
  rows: {
    gap: StyleSheet.hairlineWidth,
    overflow: 'hidden',
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.border,
  },
  row: {
    minHeight: 56,
    ...config.row,
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: ZEZ_COLORS.card,
  },
  chosen: { backgroundColor: ZEZ_COLORS.softPurple },
  mark: { ...circle(24), borderWidth: 2, borderColor: config.colors.outline },
  square: { borderRadius: 7 },
  marked: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.purple },
  texts: { flex: 1 },
});
