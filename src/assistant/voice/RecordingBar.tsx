/*
 * Lies over the text field during a recording and shows a red dot, the time passed and a way to
 * cancel. It has two forms, chosen by voice.held: with the finger down there is a short clock and
 * a hint that follows the slide, and without it a delete button and the time in words. The clock
 * ticks in its own component, so the bar around it isn't rendered anew with each tick.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { twoDigits } from '@/i18n/numbers';
import { BackArrow } from '@/kit/Arrows';
import { IconButton } from '@/kit/IconButton';
import { useLanguage } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { LONGEST_RECORDING_MS } from './spokenRequest';
import type { VoiceInput } from './voiceInput';

interface Props {
  voice: VoiceInput;
  /**
   * The value that the microphone button moves along with the finger: 0 at rest, negative towards
   * the start side.
   */
  slide: Animated.Value;
}

/** Covers the text field while the microphone is on. */
export function RecordingBar({ voice, slide }: Props) {
  const text = useText();
  return (
    <Row style={styles.bar}>
      {voice.held ? null : (
        <IconButton
          icon="solar:trash-bin-trash-linear"
          label={text('aiAssistant.voiceCancel')}
          color={ZEZ_COLORS.danger}
          onPress={() => voice.cancel()}
        />
      )}
      <View style={styles.dot} />
      <ElapsedTime since={voice.startedAt} short={voice.held} />
      {voice.held ? <SlideHint slide={slide} /> : null}
    </Row>
  );
}

/** The short form leaves room for the hint. */
function ElapsedTime({ since, short }: { since: number; short: boolean }) {
  const text = useText();
  // Begins at the start time, so the first render shows zero seconds until the ticker has run.
  const [now, setNow] = useState(since);
  // Ticks four times a second, so a new second appears at most about 250 ms late. The cleanup
  // stops the ticker when the bar goes.
  useEffect(() => {
    const ticker = setInterval(() => setNow(Date.now()), 250);
    return () => clearInterval(ticker);
  }, []);
  // Kept between 0 and the longest recording: a start later than the last tick gives 0 instead of
  // a negative time, and a late tick at 45,200 ms still shows 45. Within the range, 12,700 ms
  // becomes 12 whole seconds.
  const elapsed = Math.min(LONGEST_RECORDING_MS, Math.max(0, now - since));
  const seconds = Math.floor(elapsed / 1000);
  // The minute can be a fixed 0, because the cap of 45 seconds keeps the time below one minute. 7
  // seconds read as 0:07.
  if (short) {
    return (
      <Text latin size={14} weight="semiBold">
        {`0:${twoDigits(seconds)}`}
      </Text>
    );
  }
  return (
    <Text size={13} weight="semiBold" numberOfLines={1} style={{ flex: 1 }}>
      {text('aiAssistant.voiceRecordingElapsed', undefined, { seconds })}
    </Text>
  );
}

function SlideHint({ slide }: Pick<Props, 'slide'>) {
  const text = useText();
  const { direction } = useLanguage();
  // The hint goes half as far as the finger. The slide counts towards the end side, so its sign is
  // turned for right-to-left: a slide of -90 moves the hint 45 to the left in English, and 45 to
  // the right in a right-to-left language.
  const translateX = Animated.multiply(slide, direction === 'rtl' ? -0.5 : 0.5);
  return (
    <Animated.View style={[styles.hint, { transform: [{ translateX }] }]}>
      <BackArrow width={16} color={ZEZ_COLORS.muted} />
      <Text size={12} color={ZEZ_COLORS.muted} numberOfLines={1}>
        {text('aiAssistant.voiceSlideToCancel')}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...StyleSheet.absoluteFill,
    paddingStart: 8,
    // As round as what it lies in.
    borderTopStartRadius: 21,
    borderBottomStartRadius: 21,
    backgroundColor: ZEZ_COLORS.card,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: ZEZ_COLORS.danger },
  hint: { flex: 1, ...config.row, justifyContent: 'center', gap: 2 },
});
