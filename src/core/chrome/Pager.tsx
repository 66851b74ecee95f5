/*
 * Draws a row with a back arrow, the place in the list and a forward arrow. It holds no state: a
 * press hands the wanted page number to `onPage`, and the row changes only when the parent renders
 * it again with a new `page`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { BackArrow, ForwardArrow } from '@/kit/Arrows';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

export interface PagerProps {
  page: number;
  lastPage: number;
  onPage: (page: number) => void;
}

interface Props extends PagerProps {
  /** What stands between the arrows, if not "Page 2 of 5". */
  children?: ReactNode;
}

/** Leads through a list that shows one page at a time; a single page has none. */
export function Pager({ page, lastPage, onPage, children }: Props) {
  // Stands before the early return because a hook has to run on every render, also when `lastPage`
  // grows from 1 to 2.
  const text = useText();
  if (lastPage <= 1) return null;
  const step = (by: 1 | -1) => {
    // Pages count from 1. On page 1 of 5, back would lead to 0 and is off, while forward leads to
    // 2; on page 5, forward would lead to 6 and is off.
    const isOff = page + by < 1 || page + by > lastPage;
    return {
      label: text(by > 0 ? 'common.next' : 'common.previous'),
      // Quick taps lead on from page to page.
      series: 'pages',
      disabled: isOff,
      onPress: () => onPage(page + by),
      style: [pagerStyles.button, isOff && styles.off],
    };
  };
  return (
    <View role="navigation" aria-label={text('common.page')} style={styles.pager}>
      <Touchable {...step(-1)}>
        <BackArrow color={ZEZ_COLORS.purple} />
      </Touchable>
      {children ?? (
        <Text preset="label" aria-live="polite" style={styles.place}>
          {[text('common.page'), page, text('common.of'), lastPage].join(' ')}
        </Text>
      )}
      <Touchable {...step(1)}>
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Touchable>
    </View>
  );
}

export const pagerStyles = StyleSheet.create({
  button: {
    minWidth: 40,
    height: 44,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
  },
});

const styles = StyleSheet.create({
  pager: { ...config.row, justifyContent: 'center', gap: 4, paddingVertical: 16 },
  place: { marginHorizontal: 12 },
  off: { opacity: 0.4 },
});
