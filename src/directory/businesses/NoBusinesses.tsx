/*
 * Fills the place of a list without businesses, and tells three cases apart by the state of the
 * request: still loading, failed, or answered with nothing. The caller decides when there is
 * nothing to show.
 */
import { View } from 'react-native';

import { retryFailed } from '@/core/api/queryClient';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';

import { BusinessSliderSkeleton } from './BusinessSlider';

interface Props {
  /** The request on which the businesses depend. */
  list: { isPending: boolean; isError: boolean };
}

/** Says why there is no business to see. */
export function NoBusinesses({ list: { isPending, isError } }: Props) {
  const text = useText();
  if (isPending) {
    return (
      <View style={{ gap: 28 }}>
        <BusinessSliderSkeleton />
        <BusinessSliderSkeleton />
      </View>
    );
  }
  // Has to come before the notice below, or a failed request would look like a search without
  // results.
  if (isError) {
    return <LoadFailure title={text('errors.networkError')} onRetry={() => void retryFailed()} />;
  }
  // Neither pending nor failed: the request was answered, so other keywords are what may help.
  return (
    <Notice
      icon="solar:magnifer-linear"
      title={text('search.noBusinessFound')}
      text={text('search.tryOtherKeywords')}
    />
  );
}
