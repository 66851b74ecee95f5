/*
 * Draws five stars as a group of radio buttons. The rating is kept by the parent, so a press
 * reports 1 to 5 and the stars fill once `rating` comes back changed. With a rating of 3, stars 1
 * to 3 are filled, but only the third is checked for screen readers.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  /** 0 as long as none was chosen. */
  rating: number;
  /**
   * Never gets 0, so a rating can be changed here but not taken back.
   */
  onRate: (rating: number) => void;
  /** They are on their way. */
  busy?: boolean;
}

/** One to five stars to give. */
export function StarPicker({ rating, onRate, busy }: Props) {
  const text = useText();
  return (
    <Row gap={0} justify="center" role="radiogroup" aria-label={text('orderFeedback.selectRating')}>
      {[1, 2, 3, 4, 5].map((stars) => (
        <Touchable
          key={stars}
          role="radio"
          busy={busy}
          aria-checked={stars === rating}
          label={text('orderFeedback.stars', undefined, { stars })}
          onPress={() => onRate(stars)}
          style={styles.star}
        >
          <Icon
            icon={stars <= rating ? 'solar:star-bold' : 'solar:star-linear'}
            width={36}
            color={stars <= rating ? ZEZ_COLORS.yellow : ZEZ_COLORS.muted}
          />
        </Touchable>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  star: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
