/*
 * Draws one prompt as a pressable card: an icon on a tinted tile, a badge if it is new, a title
 * and a subtitle. What a press asks is up to the parent, which passes onPress.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { AssistantPrompt } from './prompts';

interface Props {
  prompt: AssistantPrompt;
  disabled: boolean;
  onPress: () => void;
}

/** Something to ask, on a card of half the width. */
export function PromptCard({ prompt, disabled, onPress }: Props) {
  const text = useText();
  // The key finds both texts, so a new prompt needs an entry under prompts and one under
  // promptSubtitles.
  const { key, icon, tone, isNew } = prompt;
  // Yellow is the special case; the tile's own style is already the purple one, and the yellow
  // style overrides its background by coming later in the list.
  const isYellow = tone === 'yellow';
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      style={[styles.card, disabled && styles.disabled]}
    >
      <View style={styles.head}>
        <View style={[styles.tile, isYellow && styles.yellow]}>
          <Icon icon={icon} width={17} color={isYellow ? ZEZ_COLORS.text : ZEZ_COLORS.purple} />
        </View>
        {isNew ? (
          <Text size={10} weight="bold" color={ZEZ_COLORS.card} style={styles.badge}>
            {text('aiAssistant.newBadge')}
          </Text>
        ) : null}
      </View>
      <Text size={13} weight="semiBold">
        {text(`aiAssistant.prompts.${key}`)}
      </Text>
      <Text size={11} color={ZEZ_COLORS.muted}>
        {text(`aiAssistant.promptSubtitles.${key}`)}
      </Text>
    </Touchable>
  );
}

/**
 * Two cards of 45% fit in a row and a third wraps; flexGrow then widens the pair into what the gap
 * leaves. The badge hides its overflow because iOS otherwise doesn't clip a text's background to
 * the round corners.
 */
const styles = StyleSheet.create({
  card: {
    flexBasis: '45%',
    flexGrow: 1,
    // The last one stands alone, and is no wider for it.
    maxWidth: '48.5%',
    gap: 4,
    padding: 12,
    borderRadius: config.radius.medium,
    ...config.framed,
  },
  disabled: { opacity: 0.55 },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  tile: { ...circle(30), backgroundColor: '#F2EDFF' },
  yellow: { backgroundColor: '#FFF6C7' },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.success,
  },
});
