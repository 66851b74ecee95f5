/*
 * Shows questions as cards that open and close on a press. Each card has its own open state, so
 * opening one leaves the others as they are, and an answer is mounted only while its card is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { IconTile } from '@/kit/IconTile';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { Question } from './questions';

/** Questions that show their answers. The first one is open from the start. */
export const FAQAccordion = ({ data, title }: { data: Question[]; title?: string }) => (
  <View style={{ gap: 12 }}>
    {title ? (
      <SectionHead
        title={title}
        icon={
          <IconTile
            icon="solar:question-circle-linear"
            color={ZEZ_COLORS.card}
            background={ZEZ_COLORS.purple}
          />
        }
      />
    ) : null}
    {data.map(({ q, a, icon }, i) => (
      // Their texts change with the language, and what is open stays open.
      <FAQAccordionItem key={i} question={q} answer={a} icon={icon} defaultOpen={i === 0} />
    ))}
  </View>
);

interface ItemProps {
  question: string;
  answer: string;
  icon: string;
  /**
   * Read once, when the item mounts; a later change neither opens nor closes it.
   */
  defaultOpen?: boolean;
}

function FAQAccordionItem({ question, answer, icon, defaultOpen = false }: ItemProps) {
  // The list uses positions as keys, so this state belongs to a place: if the questions were
  // reordered, the same place would stay open with another question in it.
  const [open, setOpen] = useState(defaultOpen);
  // The whole head can be pressed, and `aria-expanded` tells a screen reader what the turned plus
  // tells the eye.
  return (
    <View style={styles.item}>
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.head}>
        <IconTile icon={icon} color={ZEZ_COLORS.purple} background={ZEZ_COLORS.softPurple} />
        <Text preset="label" style={{ flex: 1 }}>
          {question}
        </Text>
        <View style={[styles.badge, open && styles.openBadge]}>
          <Icon
            icon="solar:add-linear"
            width={16}
            color={open ? ZEZ_COLORS.card : config.colors.placeholder}
          />
        </View>
      </Touchable>
      {open ? (
        <Text size={14} color={ZEZ_COLORS.muted} style={styles.answer}>
          {answer}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The 68 before an answer has to cover the head's padding of 12, the icon tile and the gap of 12,
 * so a change to one of them calls for a change here.
 */
const styles = StyleSheet.create({
  item: { borderRadius: config.radius.medium, ...config.framed },
  head: { minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  badge: { ...circle(28), backgroundColor: config.colors.grey },
  // The plus becomes a cross.
  openBadge: { backgroundColor: ZEZ_COLORS.purple, transform: [{ rotate: '45deg' }] },
  // It begins below the question.
  answer: { paddingStart: 68, paddingEnd: 16, paddingBottom: 16 },
});
