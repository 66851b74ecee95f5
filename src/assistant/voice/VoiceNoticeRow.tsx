/*
 * Shows one line about the voice input, with a link to try again or to open the settings where the
 * notice asks for it. The text follows from the phase first and from the notice second, and the
 * row vanishes when neither has anything to say.
 */
import { StyleSheet } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { openAppSettings } from '@/platform/links';

import type { VoiceInput } from './voiceInput';

/** What the microphone is doing, or why it did nothing. */
export function VoiceNoticeRow({ voice }: { voice: VoiceInput }) {
  const text = useText();
  const { locale } = useLocale();
  const { phase, notice, held } = voice;
  // Work in progress outranks an older notice. A recording without the finger gets no text of its
  // own here, so it falls through to the notice, if there is one.
  const words =
    phase === 'sending'
      ? 'aiAssistant.voiceProcessing'
      : phase === 'recording' && held
        ? 'aiAssistant.voiceRecording'
        : notice?.text;
  if (!words) return null;
  // Trying again begins without a hold, since a tap on the link leaves no finger on the
  // microphone. If the settings can't be opened, cancel is given a notice without an action, which
  // offers no further link.
  return (
    <Row style={styles.row}>
      <Text size={13} role="status" style={{ flex: 1 }}>
        {text(words)}
      </Text>
      {notice?.action === 'retry' ? (
        <TextLink
          text={text('aiAssistant.voiceRetry')}
          onPress={() => void voice.begin(locale, false)}
        />
      ) : null}
      {notice?.action === 'settings' ? (
        <TextLink
          text={text('aiAssistant.voiceOpenSettings')}
          onPress={() =>
            openAppSettings().catch(() =>
              voice.cancel({ text: 'aiAssistant.voicePermissionDenied' }),
            )
          }
        />
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    marginHorizontal: 16,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
