/*
 * Fills an empty chat with a greeting, a row of capabilities and a grid of prompts. The prompts
 * come from listPrompts, and a pressed card becomes a question that goes up through onAsk. Hero,
 * the banner on top, draws on the signed-in user and the time of day. Nothing here talks to the
 * server.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import character from '@/assets/brand/dudu-character.png';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';

import { getMealPeriod } from '../conversation/mealPeriods';
import type { Question } from '../conversation/messages';
import { getUserDisplayName } from '../conversation/userName';
import { PromptCard } from './PromptCard';
import { listPrompts } from './prompts';

interface Props {
  disabled: boolean;
  /**
   * Gets the prompt's text in the current language, the same words that the card shows, and its
   * quickAction, which is undefined for prompts that have none.
   */
  onAsk: (question: Question) => void;
}

/** Stands in the place of a chat that hasn't begun. */
export function Welcome({ disabled, onAsk }: Props) {
  const text = useText();
  // The function itself is passed, so it runs on the first render only. The cards therefore stay
  // in place while the screen is open, even when the next meal's hour begins.
  const [prompts] = useState(listPrompts);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Hero />
      <Text preset="heading" role="heading" align="center">
        {text('aiAssistant.title')}
      </Text>
      <Row gap={8} justify="center" style={styles.wrapping}>
        {CAPABILITIES.map(({ icon, key }) => (
          <Row key={key} gap={6} style={styles.capability}>
            <Icon icon={icon} width={15} color={ZEZ_COLORS.purple} />
            <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
              {text(`aiAssistant.${key}`)}
            </Text>
          </Row>
        ))}
      </Row>
      <Text preset="label">{text('aiAssistant.promptSuggestions')}</Text>
      <View style={[styles.wrapping, styles.prompts]}>
        {prompts.map((prompt) => (
          <PromptCard
            key={prompt.key}
            prompt={prompt}
            disabled={disabled}
            onPress={() =>
              onAsk({
                message: text(`aiAssistant.prompts.${prompt.key}`),
                quickAction: prompt.quickAction,
              })
            }
          />
        ))}
      </View>
      <Text preset="caption" align="center">
        {text('aiAssistant.readOnlyNote')}
      </Text>
    </ScrollView>
  );
}

/**
 * Declared as const so that each key stays a literal and the text lookup gets an exact message key
 * instead of a plain string. It may stand below Welcome because it is read on render, when the
 * module has already loaded.
 */
const CAPABILITIES = [
  { icon: 'solar:microphone-linear', key: 'capabilityVoice' },
  { icon: 'solar:global-linear', key: 'capabilityLanguages' },
  { icon: 'solar:headphones-round-linear', key: 'capabilitySupport' },
] as const;

/**
 * The banner: words on the left or right, as the writing goes, and the character beside them.
 */
function Hero() {
  const text = useText();
  const { user } = useAuth();
  // Takes the first word: "Anna Maria" greets "Anna". The name has its spaces already collapsed,
  // so one space is enough to split on. For a user without a usable name the split gives one empty
  // string, and the title without a name is shown.
  const [name] = getUserDisplayName(user).split(' ');
  return (
    <Gradient colors={[ZEZ_COLORS.deepPurple, ZEZ_COLORS.purple]} style={styles.hero}>
      <View style={styles.words}>
        <Row gap={4}>
          <Icon icon="solar:stars-bold" width={14} color={ZEZ_COLORS.yellow} />
          <Text size={12} weight="semiBold" color={config.colors.yellowOnPurple}>
            {text('aiAssistant.heroBadge')}
          </Text>
        </Row>
        <Text preset="title" color={ZEZ_COLORS.card} numberOfLines={2} role="heading">
          {name
            ? text('aiAssistant.heroTitleWithName', undefined, { name })
            : text('aiAssistant.heroTitle')}
        </Text>
        <Text size={13} color="rgba(255, 255, 255, 0.88)">
          {text('aiAssistant.heroSubtitle')}
        </Text>
        <Row gap={6} style={styles.time}>
          <Icon icon="solar:clock-circle-linear" width={14} color={ZEZ_COLORS.text} />
          <Text size={12} weight="semiBold" style={{ flexShrink: 1 }}>
            {text(`aiAssistant.timeGreeting.${getMealPeriod().name}`)}
          </Text>
        </Row>
      </View>
      <Picture source={character} fit="contain" style={styles.character} />
    </Gradient>
  );
}

/**
 * The character has a fixed width of 96, and the words take the rest through flex. The time pill
 * starts at the edge instead of stretching, so it is as wide as its greeting; a long greeting may
 * shrink and wrap inside it. The prompts' gap of 10 must fit beside two cards of 45%, or they
 * would no longer pair up.
 */
const styles = StyleSheet.create({
  content: { gap: 14, padding: 16, paddingTop: 4 },
  hero: { flexDirection: 'row', padding: 16, borderRadius: config.radius.large },
  words: { flex: 1, gap: 8 },
  character: { width: 96, alignSelf: 'flex-end', height: 140 },
  time: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  prompts: { gap: 10 },
  capability: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
