/*
 * Draws the row of tabs and reports a tap, while the parent keeps the choice: a tap changes
 * nothing here until the new tab comes back as active. One list of names gives the type, the order
 * on screen and the position that the row is told to show.
 */
import { StyleSheet, View } from 'react-native';

import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { gradientGround } from '@/platform/gradientGround';

import { ARENA, PURPLE_GRADIENT } from './look';

/**
 * The order here is the order on screen. The const assertion keeps the names as literals, from
 * which the type below is made.
 */
export const CHALLENGE_TABS = ['matches', 'finalDraw', 'predictions', 'winners', 'rules'] as const;
/**
 * A name added to the list joins this type, and LABELS then fails to compile until it has an entry
 * too.
 */
export type ChallengeTab = (typeof CHALLENGE_TABS)[number];

/**
 * Holds message keys, not words, so the text is looked up at each render in the language of that
 * moment.
 */
const LABELS: Record<ChallengeTab, [icon: string, text: MessageKey]> = {
  matches: ['fluent-emoji-flat:soccer-ball', 'footballChallenge.matches'],
  finalDraw: ['fluent-emoji-flat:admission-tickets', 'footballChallenge.finalDraw'],
  predictions: ['fluent-emoji-flat:check-mark-button', 'footballChallenge.myPicks'],
  winners: ['fluent-emoji-flat:trophy', 'footballChallenge.winners'],
  rules: ['fluent-emoji-flat:clipboard', 'footballChallenge.rules'],
};

interface Props {
  active: ChallengeTab;
  /**
   * Also called for a tap on the tab that is already active.
   */
  onChange: (tab: ChallengeTab) => void;
}

/**
 * The row gets the position of the active tab, so for predictions it is told 2, counted from zero.
 */
export function ChallengeTabs({ active, onChange }: Props) {
  const text = useText();
  return (
    <View role="tablist" aria-label={text('footballChallenge.title')} style={styles.tray}>
      <ScrollRow gap={10} inset={8} shown={CHALLENGE_TABS.indexOf(active)}>
        {CHALLENGE_TABS.map((tab) => {
          const [icon, label] = LABELS[tab];
          // Drives the look and aria-selected alike, so what is seen and what is read aloud agree.
          const selected = tab === active;
          return (
            <Touchable
              key={tab}
              role="tab"
              aria-selected={selected}
              onPress={() => onChange(tab)}
              style={[styles.tab, selected && styles.selected]}
            >
              <View style={[styles.disc, selected && styles.selectedDisc]}>
                <Icon icon={icon} width={18} />
              </View>
              <Text
                size={13}
                weight="bold"
                color={selected ? ARENA.white : ZEZ_COLORS.text}
                numberOfLines={1}
              >
                {text(label)}
              </Text>
            </Touchable>
          );
        })}
      </ScrollRow>
    </View>
  );
}

/**
 * The selected style follows the tab style in the array and so overrides its border colour. It
 * leaves the border's width alone, so a tab keeps its size when it is chosen. The tray clips its
 * content, which cuts scrolled tabs off along its round ends.
 */
const styles = StyleSheet.create({
  tray: {
    paddingVertical: 8,
    borderRadius: 36,
    overflow: 'hidden',
    backgroundColor: config.colors.buttonSoft,
  },
  tab: {
    ...config.row,
    justifyContent: 'center',
    gap: 8,
    minHeight: 52,
    minWidth: 118,
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    borderWidth: 1.5,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  selected: { borderColor: ARENA.gold, ...gradientGround(PURPLE_GRADIENT) },
  disc: { ...circle(30), backgroundColor: ZEZ_COLORS.softPurple },
  selectedDisc: { backgroundColor: 'rgba(252, 211, 77, 0.28)' },
});
