import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Stars } from '@/kit/Stars';

/** A part of a star counts as a whole one. */
export function ReviewStars({ rating }: { rating: number }) {
  const text = useText();
  return (
    <View role="img" aria-label={text('orderFeedback.stars', undefined, { stars: rating })}>
      <Stars rating={Math.ceil(rating)} />
    </View>
  );
}
