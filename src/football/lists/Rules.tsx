/*
 * Lays out the challenge's rules as a numbered list under a fixed panel about free and safe
 * participation. Rules translates the texts it is given and hands them to NumberedRule, which
 * draws a single row and is exported for use elsewhere. Neither keeps state. An empty list leaves
 * just the panel.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { gradientGround } from '@/platform/gradientGround';

import { ARENA } from '../look';
import { translateRule } from '../rules';

/** How the challenge goes, after a word about those who would take money for it. */
export function Rules({ rules }: { rules: string[] }) {
  const text = useText();
  // The key joins index and text, so two rules with the same wording don't clash. Numbers start at
  // 1, and the last rule is the highlighted one: of three rules, index 2 shows as number 3 in
  // amber. A single rule is therefore highlighted too.
  return (
    <View style={{ gap: 10 }}>
      <Row gap={12} align="flex-start" style={styles.safety}>
        <View style={styles.shield}>
          <Icon icon="fluent-emoji-flat:shield" width={22} />
        </View>
        <View style={{ flex: 1, gap: 6 }}>
          <Text size={15} weight="bold" color="#065F46">
            {text('footballChallenge.freeSafeParticipationTitle')}
          </Text>
          <Text size={13} color={ARENA.slate}>
            {text('footballChallenge.freeSafeParticipationBody')}
          </Text>
        </View>
      </Row>
      {rules.map((rule, i) => (
        <NumberedRule
          key={`${i} ${rule}`}
          number={i + 1}
          text={translateRule(rule, text)}
          highlighted={i === rules.length - 1}
        />
      ))}
    </View>
  );
}

interface NumberedRuleProps {
  number: number;
  /**
   * Shown as it is, so the caller translates it first.
   */
  text: string;
  highlighted?: boolean;
}

/**
 * Without `highlighted` the && expressions give undefined, which a style list ignores. The
 * highlight must come after the base style, because later entries override earlier ones.
 */
export const NumberedRule = ({ number, text, highlighted }: NumberedRuleProps) => (
  <Row gap={12} align="flex-start" style={[styles.rule, highlighted && styles.highlighted]}>
    <View style={[styles.number, highlighted && { backgroundColor: ARENA.amber }]}>
      <Text
        latin
        size={13}
        weight="bold"
        color={highlighted ? '#92400E' : ZEZ_COLORS.deepPurple}
        align="center"
      >
        {number}
      </Text>
    </View>
    <Text anyLanguage size={13} style={{ flex: 1, paddingTop: 6 }}>
      {text}
    </Text>
  </Row>
);

/**
 * The number's radius is half its side, which makes a disc. justifyContent centres the digit
 * vertically, and the Text's own align does so horizontally.
 */
const styles = StyleSheet.create({
  safety: {
    padding: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: '#86EFAC',
    ...gradientGround(`linear-gradient(${ZEZ_COLORS.softPurple}, #FFFBEB)`),
  },
  shield: {
    ...circle(40),
    borderWidth: 1,
    borderColor: '#86EFAC',
    backgroundColor: ZEZ_COLORS.card,
  },
  rule: { padding: 12, borderRadius: 18, ...config.framed },
  highlighted: { borderColor: ARENA.gold },
  number: {
    width: 32,
    height: 32,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
