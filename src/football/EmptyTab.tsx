/*
 * Chooses what stands on a tab that has nothing to list. The checks run from the strongest reason
 * to the weakest: a guest, a failure, a load under way, and last an answer that was truly empty.
 */
import { readWord, valueAt } from '@/core/api/values';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';

import { ChallengeSkeleton } from './ChallengeSkeleton';
import type { ChallengeTab } from './ChallengeTabs';
import { GuestLoginCard } from './GuestLoginCard';
import type { Load } from './useChallenge';

interface Props {
  tab: ChallengeTab;
  isGuest: boolean;
  /** What the tab shows is a part of it. */
  load: Load<unknown>;
  /** The user has asked for it again, and waits. */
  retrying: boolean;
  onRetry: () => void;
  onPredict: () => void;
}

/** Says why there is nothing on a tab, and what to do next. */
export function EmptyTab({ tab, isGuest, load, retrying, onRetry, onPredict }: Props) {
  const text = useText();
  // Comes first, so a guest is asked to log in whatever the state of the load.
  if (tab === 'predictions' && isGuest) {
    return <GuestLoginCard title={text('footballChallenge.loginToSeePredictions')} />;
  }
  // The server's own words win, and the general text steps in when they are missing or empty.
  // During a retry the old failure is passed over, so the skeleton shows if there is no data.
  if (load.failure && !retrying) {
    return (
      <LoadFailure
        title={
          readWord(valueAt(load.failure, 'refusal.message')) || text('footballChallenge.loadError')
        }
        onRetry={onRetry}
      />
    );
  }
  if (!load.data) return <ChallengeSkeleton />;
  // From here the data has arrived. The default serves the remaining tabs, not matches alone.
  switch (tab) {
    case 'predictions':
      return (
        <Notice
          icon="solar:ticket-linear"
          title={text('footballChallenge.noPredictions')}
          button={{ text: text('footballChallenge.choosePrediction'), onPress: onPredict }}
        />
      );
    case 'winners':
      return <Notice icon="solar:cup-star-linear" title={text('footballChallenge.noWinners')} />;
    default:
      return <Notice icon="solar:calendar-linear" title={text('footballChallenge.noMatches')} />;
  }
}
