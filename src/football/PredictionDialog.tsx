/*
 * Asks for a last word on a prediction in a sheet, or tells a guest to sign in. It keeps no
 * decision of its own: `asked` opens it, `isGuest` picks the words, icon and buttons, and the
 * callbacks leave it to the caller to clear `asked` again.
 */
import { StyleSheet, View } from 'react-native';

import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Icon } from '@/kit/Icon';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { useLastShown } from '@/kit/useLastShown';
import { gradientGround } from '@/platform/gradientGround';

import { ARENA } from './look';
import { teamName } from './matches/results';
import type { Choosing } from './usePrediction';
import { fillIn } from './wording';

interface Props {
  /**
   * Null keeps the sheet closed.
   */
  asked: Choosing | null;
  isGuest: boolean;
  onCancel: () => void;
  /**
   * Runs for somebody who has signed in; a guest's second button calls `onLogin` in its place.
   */
  onConfirm: () => void;
  onLogin: () => void;
}

/** Asks whether a prediction is meant, since there is only one for each match; or to sign in first. */
export function PredictionDialog({ asked, isGuest, onCancel, onConfirm, onLogin }: Props) {
  const text = useText();
  // Whether the sheet is open follows `asked`, but its words come from `last`, which can be null
  // while nothing has been asked yet. Hence the checks on it below.
  const last = useLastShown(asked);
  // Serves both as the sheet's label and as its visible heading, so the two can't drift apart.
  const title = text(
    isGuest ? 'footballChallenge.loginRequired' : 'footballChallenge.confirmPredictionTitle',
  );
  return (
    <Sheet open={!!asked} onClose={onCancel} label={title}>
      <View style={styles.card}>
        <View style={styles.frame}>
          <Icon
            icon={isGuest ? 'fluent-emoji-flat:locked' : 'fluent-emoji-flat:soccer-ball'}
            width={40}
          />
        </View>
        <Text role="heading" size={22} weight="bold" color={ARENA.white} align="center">
          {title}
        </Text>
        {isGuest || !last ? null : (
          // A draw is asked about in the same words for each match, and the list may just have moved.
          <Text anyLanguage size={15} weight="bold" color={ARENA.paleGold} align="center">
            {last.match.label}
          </Text>
        )}
        <Text anyLanguage size={14} color={ARENA.lilac} align="center">
          {isGuest ? text('footballChallenge.loginToPredict') : last && questionFor(last, text)}
        </Text>
        <ButtonRow style={{ marginTop: 8 }}>
          <Button
            kind="outline"
            text={text(isGuest ? 'footballChallenge.cancel' : 'footballChallenge.confirmNo')}
            onPress={onCancel}
          />
          <Button
            text={text(isGuest ? 'footballChallenge.login' : 'footballChallenge.confirmYes')}
            onPress={isGuest ? onLogin : onConfirm}
          />
        </ButtonRow>
      </View>
    </Sheet>
  );
}

/**
 * Words the question for a user who may predict.
 */
function questionFor({ match, choice }: Choosing, text: TextLookup) {
  // A draw has no team to name, so it has to leave before `teamName` is asked for one.
  if (choice === 'draw') return text('footballChallenge.confirmDrawPrediction');
  return fillIn(text('footballChallenge.confirmWinPrediction'), teamName(match, choice, text));
}

/**
 * `gradientGround` returns style properties, which is why it is spread into the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 20,
    ...gradientGround('linear-gradient(#064E3B, #352364 55%, #1B1142)'),
  },
  frame: {
    alignSelf: 'center',
    padding: 14,
    borderRadius: 40,
    borderWidth: 1,
    borderColor: ARENA.glassEdge,
    backgroundColor: ARENA.glass,
  },
});
