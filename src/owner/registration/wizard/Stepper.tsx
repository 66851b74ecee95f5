/*
 * Draws the progress of the wizard from a single WizardPlace: the current step's name and number,
 * a bar, two counts and a row of cards. It keeps no state, so it changes only when the wizard
 * passes another place. The bar and the number follow the current step, while the counts follow
 * the passed ones.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { STEPS, type WizardPlace } from './wizardPlace';

/** How far a registration is, and what comes next. */
export function Stepper({ place }: { place: WizardPlace }) {
  const text = useText();
  // The position in STEPS, not the step's id, because the ids skip 3 and 4: step 5 has index 2 and
  // is shown as 3 / 7.
  const index = STEPS.findIndex(({ id }) => id === place.current);
  // The current step is among the passed ones, so it counts here too: resumed at step 5, passed is
  // [1, 2, 5], which gives 3 completed and 4 pending.
  const done = place.passed.length;
  // Dividing by the last index makes the first step 0 and the last 100. Step 5 gives 2 / 6, so the
  // bar is 33.3…% wide and aria-valuenow is rounded to 33.
  const progress = (index / (STEPS.length - 1)) * 100;
  return (
    <View style={{ gap: 12 }}>
      <Row justify="space-between" align="flex-end">
        <View style={{ flexShrink: 1 }}>
          <Text preset="caption">{text('registerBusinessForm.stepper.current')}</Text>
          <Text preset="heading" role="heading">
            {text(`registerBusinessForm.steps.${STEPS[index]!.name}`)}
          </Text>
        </View>
        <Text latin weight="semiBold" color={ZEZ_COLORS.purple}>
          {index + 1} / {STEPS.length}
        </Text>
      </Row>
      <View
        role="progressbar"
        aria-label={text(`registerBusinessForm.steps.${STEPS[index]!.name}`)}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(progress)}
        style={styles.track}
      >
        <View style={[styles.bar, { width: `${progress}%` }]} />
      </View>
      <Row gap={8}>
        <Pill tone="success" text={`${done} ${text('registerBusinessForm.stepper.completed')}`} />
        <Pill
          tone="neutral"
          text={`${STEPS.length - done} ${text('registerBusinessForm.stepper.pending')}`}
        />
      </Row>
      {/* The lines above say as much, and nothing in here can be reached by a keyboard. */}
      <View aria-hidden style={styles.cards}>
        <ScrollRow shown={index}>
          {STEPS.map((step) => (
            <StepCard
              key={step.id}
              step={step}
              state={
                step.id === place.current
                  ? 'current'
                  : place.passed.includes(step.id)
                    ? 'completed'
                    : 'pending'
              }
            />
          ))}
        </ScrollRow>
      </View>
    </View>
  );
}

/**
 * The keys also type a card's state and end the text key of its caption, so a new state needs a
 * look here and a text under registerBusinessForm.stepper.
 */
const LOOKS = {
  current: { color: ZEZ_COLORS.purple, background: config.colors.buttonSoft },
  completed: { color: config.colors.success, background: config.colors.successSoft },
  pending: { color: ZEZ_COLORS.muted, background: ZEZ_COLORS.card },
};

interface CardProps {
  /**
   * Has to be the very object from STEPS: the card's number comes from indexOf, which compares by
   * identity, and a copy would show 0.
   */
  step: (typeof STEPS)[number];
  /**
   * Stepper tests for 'current' before 'completed', because the current step is normally in passed
   * as well.
   */
  state: keyof typeof LOOKS;
}

function StepCard({ step, state }: CardProps) {
  const text = useText();
  const { color, background } = LOOKS[state];
  return (
    <Row gap={10} style={[styles.card, { backgroundColor: background }]}>
      <Icon
        icon={state === 'completed' ? 'solar:check-circle-bold' : step.icon}
        width={22}
        color={color}
      />
      <View style={{ flexGrow: 1 }}>
        <Text preset="caption" color={color}>
          {text(`registerBusinessForm.stepper.${state}`)}
        </Text>
        <Text size={14} weight="semiBold" numberOfLines={1}>
          {text(`registerBusinessForm.steps.${step.name}`)}
        </Text>
      </View>
      <Text latin size={13} weight="semiBold" color={color}>
        {STEPS.indexOf(step) + 1}
      </Text>
    </Row>
  );
}

/**
 * The track hides its overflow, so the bar is cut to the rounded ends even when it is very short.
 */
const styles = StyleSheet.create({
  track: {
    height: 8,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.buttonSoft,
    overflow: 'hidden',
  },
  bar: { height: 8, borderRadius: config.radius.round, backgroundColor: ZEZ_COLORS.purple },
  // The row reaches to the edges of the screen.
  cards: { marginHorizontal: -16 },
  card: {
    minWidth: 220,
    minHeight: 60,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
  },
});
