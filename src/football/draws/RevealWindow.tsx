import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { FullSheet } from '@/kit/FullSheet';
import { ScrollView } from '@/kit/scrolling';
import { Text } from '@/kit/Text';

import { ARENA } from '../look';
import { PictureCard } from '../PictureCard';
import { useChallengeReload } from '../useChallenge';
import { revealCountdown, type Reveal } from './reveal';

interface Props {
  reveal: Reveal;
  /** What the draw is called. */
  title: string;
  /** What is drawn, in large letters. */
  subject: string;
  badges?: ReactNode;
  /** Below the subject. */
  prize: ReactNode;
  picture?: number;
  wash: string;
  /** How long each name stays, in milliseconds. */
  step: number;
  /** The winner's name has arrived. */
  isWinnerKnown: boolean;
  onClose: () => void;
  /** While names roll; `seconds` counts down the last ones. */
  rolling: (seconds: number | null) => ReactNode;
  winner: ReactNode;
}

/** The stage of a draw. Nobody can leave before the winner's moment, and everybody can after it. */
export function RevealWindow({
  reveal,
  title,
  subject,
  badges,
  prize,
  picture,
  wash,
  step,
  isWinnerKnown,
  onClose,
  rolling,
  winner,
}: Props) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const seconds = useTicking(step, () => revealCountdown(reveal, serverNow(), isWinnerKnown));
  const isOver = seconds === 0;
  useWinnerQuestion(!isOver && !isWinnerKnown, reveal.winnerAt);
  useClosingTime(isOver && isWinnerKnown, reveal.closesAt, onClose);

  return (
    <FullSheet
      open
      label={title}
      onClose={() => isOver && onClose()}
      background={ARENA.night}
      topColor={ARENA.night}
    >
      <PictureCard picture={picture} wash={wash} style={styles.ground}>
        <ScrollView
          style={styles.scroller}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
        >
          <View style={styles.head}>
            {badges}
            <Text size={14} weight="semiBold" color={ARENA.paleGold} align="center">
              {title}
            </Text>
            <Text
              anyLanguage
              role="heading"
              size={26}
              weight="bold"
              color={ARENA.white}
              align="center"
            >
              {subject}
            </Text>
            {prize}
          </View>
          {isOver ? winner : rolling(seconds)}
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: bottom + 16 }]}>
          {isOver ? (
            <Button kind="white" text={text('footballChallenge.close')} onPress={onClose} />
          ) : null}
        </View>
      </PictureCard>
    </FullSheet>
  );
}

const AGAIN_MS = 500;

/** Asks for the winner's name when it is due, and until it is there. */
function useWinnerQuestion(isOpen: boolean, winnerAt: number) {
  const reload = useEffectEvent(useChallengeReload());
  useEffect(() => {
    if (!isOpen) return;
    let timer = setTimeout(ask, winnerAt - serverNow());
    function ask() {
      // On a slow network, an answer would never come if the next question cancelled it.
      void reload({ cancelRefetch: false });
      timer = setTimeout(ask, AGAIN_MS);
    }
    return () => clearTimeout(timer);
  }, [isOpen, winnerAt]);
}

/** However late the winner's name comes, there is time to read it. */
const TIME_TO_READ_MS = 5000;

function useClosingTime(ready: boolean, closesAt: number, onClose: () => void) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!ready) return;
    const timer = setTimeout(() => close(), Math.max(TIME_TO_READ_MS, closesAt - serverNow()));
    return () => clearTimeout(timer);
  }, [ready, closesAt]);
}

const styles = StyleSheet.create({
  ground: { flex: 1, borderRadius: 0 },
  // A browser would draw a ring around it, since it gives the focus to what can be scrolled.
  scroller: { outlineStyle: 'solid', outlineWidth: 0 },
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: 12, padding: 20, paddingTop: 16 },
  head: { alignItems: 'center', gap: 6 },
  // It keeps its place, so that nothing moves when the button comes.
  foot: { minHeight: 80, justifyContent: 'center', paddingHorizontal: 20, paddingTop: 12 },
});
