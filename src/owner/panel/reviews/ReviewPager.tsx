/*
 * Shows a previous and a next arrow around a text such as "Page 1 of 2". The page belongs to the
 * parent: an arrow hands the wanted number to onChange, and the text follows once the new page
 * comes back as a prop.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { BackArrow, ForwardArrow } from '@/kit/Arrows';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  page: number;
  pages: number;
  onChange: (page: number) => void;
}

/** Leads from page to page; a single page has none. */
export function ReviewPager({ page, pages, onChange }: Props) {
  const text = useText();
  // This also covers 0 pages, which is what a total of 0 gives.
  if (pages <= 1) return null;
  // Builds the props of one arrow. On page 1 of 3, step(-1) is disabled because 0 is below 1,
  // while step(1) leads to 2; on page 3, step(1) is disabled because 4 is above 3.
  const step = (by: 1 | -1) => ({
    label: text(by > 0 ? 'common.next' : 'common.previous'),
    // Quick taps lead on from page to page.
    series: 'review-pages',
    disabled: page + by < 1 || page + by > pages,
    onPress: () => onChange(page + by),
  });
  // Kept as objects because the arrows read "disabled" a second time, to fade.
  const [previous, next] = [step(-1), step(1)];
  return (
    <Row justify="center" gap={16}>
      <Touchable {...previous} style={[styles.arrow, previous.disabled && styles.off]}>
        <BackArrow color={ZEZ_COLORS.purple} />
      </Touchable>
      <Text preset="label" aria-live="polite">
        {[text('common.page'), page, text('common.of'), pages].join(' ')}
      </Text>
      <Touchable {...next} style={[styles.arrow, next.disabled && styles.off]}>
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  arrow: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
  },
  off: { opacity: 0.4 },
});
