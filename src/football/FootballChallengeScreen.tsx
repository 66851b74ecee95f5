/*
 * Shows the football challenge as one list whose rows follow the chosen tab, with the head above
 * it and the dialog and reveal windows beside it. The challenge and the user's own predictions are
 * loaded apart, then joined by `useChallengeRows` into tagged rows that `ListRow` turns into
 * cards. Cards start a prediction or a reveal through the two contexts; the result returns here as
 * `asked` or as a reveal, and opens the dialog or a window. One refresh serves the button, the
 * pull and the retry.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { useText } from '@/i18n/LocaleProvider';
import { PullToRefresh, ReloadButton } from '@/kit/Refresh';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';
import { useOneAtATime } from '@/kit/useOneAtATime';

import { ChallengeHead } from './ChallengeHead';
import type { ChallengeTab } from './ChallengeTabs';
import { FinalDrawPage } from './draws/FinalDrawPage';
import { FinalRevealWindow } from './draws/FinalRevealWindow';
import { MatchRevealWindow } from './draws/MatchRevealWindow';
import { RevealContext } from './draws/RevealContext';
import { useReveals } from './draws/useReveals';
import { EmptyTab } from './EmptyTab';
import { PickCard } from './lists/PickCard';
import { Rules } from './lists/Rules';
import { WinnerCard } from './lists/WinnerCard';
import { MatchCard } from './matches/MatchCard';
import { MatchdayBanner } from './matches/MatchdayBanner';
import { PredictionDialog } from './PredictionDialog';
import { useChallenge, useChallengeReload, useMyPredictions } from './useChallenge';
import { useChallengeRows, type ChallengeRow } from './useChallengeRows';
import { PredictionContext, usePrediction } from './usePrediction';

export default function FootballChallengeScreen() {
  const text = useText();
  const navigation = useNavigation();
  // A screen can stay mounted beneath another, so being rendered doesn't mean being in view. The
  // reveal windows below are mounted only while this is true.
  const focused = useIsFocused();
  const { top, bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState<ChallengeTab>('matches');

  const campaign = useChallenge();
  const predictions = useMyPredictions();
  const reload = useChallengeReload();
  // One runner for all three ways to reload, so that the button, the pull and the empty tab show
  // the same busy state.
  const { run: refresh, busy: refreshing } = useOneAtATime(() => reload());
  // `choose` goes down to the cards by context; `asked` is what they chose, and holds the dialog
  // open until it is null again.
  const { asked, isGuest, submitting, choose, cancel, confirm } = usePrediction();
  // The second argument is true while the screen is out of view or a prediction is being asked
  // about, so a reveal and the dialog needn't compete.
  const reveals = useReveals(campaign.data, !focused || !!asked);
  const { matchReveal, finalReveal, openMatchReveal, openFinalDrawReveal } = reveals;
  // A guest has no predictions, and a user's own are missing until they are loaded. Either way the
  // list gets no rows and `EmptyTab` stands in. On the other tabs this is false, whatever became
  // of the predictions.
  const waitsForPicks = tab === 'predictions' && (isGuest || !predictions.data);
  const rows = useChallengeRows(tab, campaign.data, predictions.data);

  return (
    <Screen>
      <PredictionContext value={{ choose, submitting }}>
        <RevealContext
          value={{
            matchId: matchReveal?.match.id ?? null,
            isFinalOpen: !!finalReveal,
            openMatchReveal,
            openFinalDrawReveal,
          }}
        >
          <FlatList
            data={waitsForPicks ? [] : rows}
            keyExtractor={({ key }) => key}
            renderItem={({ item }) => <ListRow row={item} />}
            ListHeaderComponent={
              <View style={{ gap: 12 }}>
                <View style={styles.top}>
                  <ScreenHead>
                    <ReloadButton
                      label={text('menuManagement.refresh')}
                      refreshing={refreshing}
                      onRefresh={refresh}
                    />
                  </ScreenHead>
                </View>
                <ChallengeHead
                  challenge={campaign.data}
                  predictions={predictions.data}
                  tab={tab}
                  onTab={setTab}
                />
                {tab === 'matches' && rows.length ? <MatchdayBanner /> : null}
              </View>
            }
            ListEmptyComponent={
              <EmptyTab
                tab={tab}
                isGuest={isGuest}
                load={tab === 'predictions' && campaign.data ? predictions : campaign}
                retrying={refreshing}
                onRetry={refresh}
                onPredict={() => setTab('matches')}
              />
            }
            refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
            contentContainerStyle={[styles.list, { paddingTop: top, paddingBottom: bottom + 40 }]}
            showsVerticalScrollIndicator={false}
            initialNumToRender={2}
            maxToRenderPerBatch={3}
            windowSize={7}
            scrollEventThrottle={50}
          />
        </RevealContext>
      </PredictionContext>

      {focused && matchReveal ? (
        <MatchRevealWindow reveal={matchReveal} onClose={reveals.closeMatchReveal} />
      ) : null}
      {focused && finalReveal ? (
        <FinalRevealWindow reveal={finalReveal} onClose={reveals.closeFinalReveal} />
      ) : null}
      <PredictionDialog
        asked={asked}
        isGuest={isGuest}
        onCancel={cancel}
        onConfirm={confirm}
        onLogin={() => {
          // Clears the question first. Otherwise `asked` would still be set and the sheet still
          // open when the user comes back from signing in.
          cancel();
          navigation.navigate('Auth');
        }}
      />
    </Screen>
  );
}

/**
 * `renderItem` makes a new element whenever the screen renders, so the memo spares a card its work
 * as long as its row is the same object.
 */
const ListRow = memo(function ListRow({ row }: { row: ChallengeRow }) {
  // The kind decides which fields a row has. A new kind needs its own case here, since without one
  // nothing is drawn for it.
  switch (row.kind) {
    case 'match':
      return <MatchCard {...row.listed} />;
    case 'pick':
      return <PickCard prediction={row.prediction} isCancelled={row.isCancelled} />;
    case 'winner':
      return <WinnerCard winner={row.winner} />;
    case 'finalDraw':
      return <FinalDrawPage draw={row.draw} />;
    case 'rules':
      return <Rules rules={row.rules} />;
  }
});

/**
 * The two numbers belong together: the list's 16 also insets its header, and the head's -16 takes
 * that back. Change both or neither.
 */
const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16 },
  // The head keeps its own distance from the edges.
  top: { marginHorizontal: -16 },
});
