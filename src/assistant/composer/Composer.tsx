/*
 * Lets the user type, pick a chip or record, and hands the finished question to the parent, which
 * reaches the draft just through the clear handle. The phase of the voice decides what is drawn:
 * the chips go as soon as it isn't idle, and a recording lays its bar over the field and changes
 * the send button. Typed text goes from write into the draft, and from there through send to
 * onSend. While an answer is awaited the draft can grow, but send holds it back.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, StyleSheet, View, type TextInput } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { useLanguage } from '@/kit/language';
import { faceOf } from '@/kit/scripts';
import { Text } from '@/kit/Text';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { textDirection } from '@/platform/direction';
import { MessageInput } from '@/platform/MessageInput';

import { useUnsentQuestion } from '../conversation/keptChat';
import type { Question } from '../conversation/messages';
import type { VoiceInput } from '../voice/voiceInput';
import { VoiceButton } from '../voice/VoiceButton';
import { VoiceNoticeRow } from '../voice/VoiceNoticeRow';
import { RecordingBar } from '../voice/RecordingBar';
import { QuickChips } from './QuickChips';
import { SendButton } from './SendButton';

export interface ComposerHandle {
  /** Whether there was anything to clear. */
  clear: () => boolean;
}

interface Props {
  ref: Ref<ComposerHandle>;
  userKey: string;
  voice: VoiceInput;
  /** An answer is on its way. The next question can be written, but not sent. */
  isWaiting: boolean;
  /** What was sent last; nothing in an empty chat. */
  lastQuestion?: string;
  onSend: (question: Question) => void;
  /** The user is about to write. */
  onWriting: () => void;
  /**
   * Called after each change that is taken over, so not for a text that the keyboard returns.
   */
  onTyping: () => void;
}

/** Where the user writes or speaks. It holds its text itself, so that a letter draws nothing else. */
export function Composer(props: Props) {
  const { ref, userKey, voice, isWaiting, lastQuestion, onSend, onWriting, onTyping } = props;
  const text = useText();
  const { locale } = useLocale();
  const { direction } = useLanguage();
  const input = useRef<TextInput>(null);
  const [draft, setDraft] = useUnsentQuestion(userKey);
  // The text that was last cleared, and the time until which its return is ignored. Nothing drawn
  // depends on it, so it is a ref and not state.
  const echo = useRef({ text: '', until: 0 });
  const isRecording = voice.phase === 'recording';
  // Wider than isRecording: it also holds while the recording is being sent, when the bar is gone
  // but typed text still has to wait.
  const isSpeaking = voice.phase !== 'idle';
  // Made once and shared by the button and the recording bar, so that both follow the same
  // movement. A new value at each render would break it off.
  const [slide] = useState(() => new Animated.Value(0));

  function write(next: string) {
    // Some keyboards return the text that was just sent.
    if (!draft && next === echo.current.text && Date.now() < echo.current.until) return;
    setDraft(next);
    if (voice.notice) voice.clearNotice();
    onTyping();
  }

  function clear() {
    // Spaces alone are cleared but don't count as text, so in an empty chat they don't keep a back
    // press from leaving the screen.
    const hadText = draft.trim() !== '';
    echo.current = { text: draft, until: Date.now() + ECHO_MS };
    setDraft('');
    return hadText;
  }
  // Without a list of dependencies the handle is renewed at each render. One that was kept from
  // the first would go on judging the draft of that time.
  useImperativeHandle(ref, () => ({ clear }));

  function send() {
    const message = draft.trim();
    // The message field calls this too, and a disabled button doesn't hold that back, so the
    // conditions are tested here again. When one fails, the draft stays.
    if (!message || isWaiting || isSpeaking) return;
    // The message has been read by now. Clearing also starts the time in which its return from the
    // keyboard is ignored.
    clear();
    onSend({ message });
  }

  const placeholder = text('aiAssistant.placeholder');
  // After "pizza" was sent, "pizza " is the same once trimmed and brings no hint, while "pizza
  // with olives" does. In an empty chat there is no last question, and the hint stays away.
  const isNew = lastQuestion !== undefined && !!draft.trim() && draft.trim() !== lastQuestion;
  return (
    <View style={styles.dock}>
      {isNew && !isWaiting && !isSpeaking ? (
        <View style={styles.edge}>
          <Text preset="caption" numberOfLines={1} style={styles.hint}>
            {text('aiAssistant.pressSearchHint')}
          </Text>
        </View>
      ) : null}
      <VoiceNoticeRow voice={voice} />
      {isSpeaking ? null : (
        <QuickChips
          disabled={isWaiting}
          onSend={onSend}
          onWrite={(words) => {
            // What was written already completes them.
            write(draft.startsWith(words) ? draft : words + draft);
            // The focus also calls onWriting, as a tap into the field would.
            input.current?.focus();
          }}
        />
      )}
      <View style={styles.card}>
        {/* It stays under the recording: without it, the keyboard would go, and all of this move. */}
        <View style={styles.field}>
          <MessageInput
            ref={input}
            {...textDirection(draft ? 'auto' : direction)}
            onSend={send}
            onFocus={onWriting}
            value={draft}
            onChangeText={write}
            placeholder={placeholder}
            accessibilityLabel={placeholder}
            placeholderTextColor={config.colors.placeholder}
            style={[
              styles.input,
              {
                fontFamily: faceOf(draft || placeholder, locale),
                textAlign: direction === 'rtl' ? 'right' : 'left',
              },
            ]}
          />
          {isRecording ? <RecordingBar voice={voice} slide={slide} /> : null}
        </View>
        <VoiceButton
          voice={voice}
          slide={slide}
          disabled={isWaiting || voice.phase === 'sending'}
        />
        {!isRecording ? (
          <SendButton
            label={text('aiAssistant.send')}
            busy={isWaiting}
            disabled={isSpeaking}
            onPress={send}
          />
        ) : voice.held ? (
          <LockHint />
        ) : (
          <SendButton label={text('aiAssistant.voiceSend')} onPress={voice.send} />
        )}
      </View>
    </View>
  );
}

/**
 * Milliseconds. If "pizza" is cleared at 1000 and comes back at 1200 into an empty field, it is
 * ignored; at 1600 it counts as written by the user.
 */
const ECHO_MS = 500;

/** Up there the recording goes on without the finger. */
const LockHint = () => (
  <View style={styles.lock}>
    <Icon icon="solar:alt-arrow-up-linear" width={14} color={ZEZ_COLORS.muted} />
    <Icon icon="solar:lock-unlocked-linear" width={18} color={ZEZ_COLORS.muted} />
  </View>
);

/**
 * One line of text is 22 high and with 11 above and below gives the least height of 44. The most,
 * 116, leaves 94 for the text, a little over four lines. As the field grows, the buttons stay at
 * its foot, because the card aligns its parts to the end.
 */
const styles = StyleSheet.create({
  dock: { gap: 8, paddingVertical: 8 },
  // Over the chat: if it took room of its own, the first letter would move all messages.
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 0, pointerEvents: 'none' },
  hint: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    marginHorizontal: 16,
    padding: 5,
    borderRadius: 26,
    ...config.framed,
    ...config.shadow.soft,
  },
  field: { flex: 1, minWidth: 0 },
  lock: square(44),
  input: {
    minHeight: 44,
    maxHeight: 116,
    paddingHorizontal: 12,
    paddingVertical: 11,
    fontSize: 15,
    lineHeight: 22,
    color: ZEZ_COLORS.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
