/*
 * The microphone button, which turns touches into calls on the voice input. A touch begins a held
 * recording; moving then either cancels it or locks it, and lifting the finger hands over to
 * letGo. Activation without a hold begins a recording that needs no finger. The phase and held of
 * the voice input decide how the button looks, while the slide value lets another view follow the
 * finger without a render.
 */
import { useRef } from 'react';
import { Animated, StyleSheet, type GestureResponderEvent } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { Spinner } from '@/kit/Spinner';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { HoldArea } from '@/platform/HoldArea';

import type { VoiceInput } from './voiceInput';

interface Props {
  voice: VoiceInput;
  disabled: boolean;
  /** How far the finger has gone towards the start side, where the recording is cancelled. */
  slide: Animated.Value;
}

/** Beyond these distances a slide cancels the recording, or lets it go on without the finger. */
const CANCEL_DISTANCE = 90;
const LOCK_DISTANCE = 70;

/** Is held while one speaks. */
export function VoiceButton({ voice, disabled, slide }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { direction } = useLanguage();
  // Where the finger came down, in page coordinates. It is a ref because a change of it needs no
  // render.
  const start = useRef({ x: 0, y: 0 });
  const isRecording = voice.phase === 'recording';
  const isBusy = voice.phase === 'sending';
  // A recording that goes on without the finger hides the button from sight, screen readers and
  // the tab order. It stays mounted, because the touch that locked it may not have ended yet.
  const isGone = isRecording && !voice.held;

  function grab({ nativeEvent }: GestureResponderEvent) {
    start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    // The last gesture may have left the value at a distance, and the hint would start from there.
    slide.setValue(0);
    void voice.begin(locale, true);
  }
  function move({ nativeEvent }: GestureResponderEvent) {
    // Once the recording is locked or cancelled, the same finger can move on without effect, so a
    // locked recording isn't cancelled by a later slide.
    if (!voice.held) return;
    const right = nativeEvent.pageX - start.current.x;
    // Makes both writing directions count alike. A finger 100 to the left in English, or 100 to
    // the right in a right-to-left language, gives -100; that is beyond the 90 for cancelling. The
    // shown slide stays between -140 and 0, so moving towards the end side shows nothing.
    // Cancelling is tested before locking, and so wins on a diagonal slide.
    const towardsEnd = direction === 'rtl' ? -right : right;
    slide.setValue(Math.min(0, Math.max(-140, towardsEnd)));
    if (towardsEnd < -CANCEL_DISTANCE) voice.loseHold();
    else if (nativeEvent.pageY - start.current.y < -LOCK_DISTANCE) voice.lock();
  }

  // Termination requests are refused, so a scrolling parent can't take over the touch halfway. If
  // the system ends it nonetheless, that counts as a lost hold and not as letting go, which could
  // send the recording.
  return (
    <HoldArea
      role="button"
      aria-label={text(isRecording ? 'aiAssistant.voiceStop' : 'aiAssistant.voiceInput')}
      aria-disabled={disabled}
      aria-busy={isBusy}
      aria-hidden={isGone}
      tabIndex={isGone ? -1 : 0}
      onActivate={() => !disabled && void voice.begin(locale, false)}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={move}
      onResponderRelease={voice.letGo}
      onResponderTerminate={voice.loseHold}
      style={[
        styles.button,
        isRecording && styles.recording,
        disabled && styles.disabled,
        isGone && styles.gone,
      ]}
    >
      {isBusy ? (
        <Spinner />
      ) : (
        <Icon
          icon={isRecording ? 'solar:microphone-bold' : 'solar:microphone-linear'}
          width={22}
          color={isRecording ? ZEZ_COLORS.card : ZEZ_COLORS.purple}
        />
      )}
    </HoldArea>
  );
}

const styles = StyleSheet.create({
  button: circle(44),
  recording: { backgroundColor: ZEZ_COLORS.danger },
  disabled: { opacity: 0.4 },
  // The finger is still on it when the recording no longer needs it.
  gone: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
