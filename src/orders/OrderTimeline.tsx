/*
 * Draws an order's steps from top to bottom, each with a round marker, its label and, if known,
 * its time. getTrackingSteps decides which steps there are and in what state; here a state is only
 * turned into colours. The line that joins the markers is made of pieces, one below each marker
 * but the last.
 */
import { StyleSheet, View } from 'react-native';

import type { MenuOrder } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';

import { OrderSection } from './OrderSection';
import { getTrackingSteps } from './orderStatus';
import { formatOrderDateTime } from './orderTime';

/**
 * Four colours for one state: ground fills the marker, edge is its border, icon colours the symbol
 * in it and ink the label beside it.
 */
interface Look {
  ground: string;
  edge: string;
  icon: string;
  ink: string;
}

/**
 * The look for each state that has no entry in LOOKS, so a step in an unfamiliar state appears
 * pale instead of breaking the drawing.
 */
const PENDING: Look = {
  ground: '#F8FAFC',
  edge: '#EEF2F7',
  icon: '#CBD5E1',
  ink: ZEZ_COLORS.muted,
};
/**
 * Partial makes a lookup possibly undefined for TypeScript, which keeps the fallback to PENDING
 * from being forgotten.
 */
const LOOKS: Partial<Record<string, Look>> = {
  completed: {
    ground: ZEZ_COLORS.softPurple,
    edge: ZEZ_COLORS.border,
    icon: ZEZ_COLORS.purple,
    ink: ZEZ_COLORS.text,
  },
  current: {
    ground: ZEZ_COLORS.purple,
    edge: ZEZ_COLORS.purple,
    icon: ZEZ_COLORS.card,
    ink: ZEZ_COLORS.purple,
  },
  rejected: {
    ground: config.colors.dangerSoft,
    edge: config.colors.dangerBorder,
    icon: ZEZ_COLORS.danger,
    ink: ZEZ_COLORS.danger,
  },
};

/** All steps of an order, with the times at which they were taken. */
export function OrderTimeline({ order }: { order: MenuOrder }) {
  const text = useText();
  // With four steps the one at index 3 is the last and gets no line below its marker.
  const steps = getTrackingSteps(order);
  return (
    <OrderSection
      icon="solar:route-linear"
      title={text('myOrders.deliveryProgress')}
      hint={text('myOrders.deliveryProgressHint')}
    >
      <View>
        {steps.map((step, index) => (
          <Step key={step.key} step={step} last={index === steps.length - 1} />
        ))}
      </View>
    </OrderSection>
  );
}

interface StepProps {
  step: ReturnType<typeof getTrackingSteps>[number];
  last: boolean;
}

function Step({ step: { label, icon, state, at }, last }: StepProps) {
  const text = useText();
  const { locale } = useLocale();
  const look = LOOKS[state] ?? PENDING;
  // The piece of line belongs to the step above it, so it takes the colour of a way already
  // covered only once that step is completed. After the current step it is still the neutral one.
  const line = state === 'completed' ? ZEZ_COLORS.border : config.colors.fieldBorder;
  return (
    <Row gap={12} align="stretch">
      <View style={styles.track}>
        <View style={[styles.marker, { backgroundColor: look.ground, borderColor: look.edge }]}>
          <Icon icon={icon} width={18} color={look.icon} />
        </View>
        {last ? null : <View style={[styles.line, { backgroundColor: line }]} />}
      </View>
      <View style={styles.words}>
        <Row style={styles.wrap}>
          <Text size={14} weight="semiBold" color={look.ink}>
            {text(label)}
          </Text>
          {state === 'current' ? <Pill text={text('myOrders.current')} /> : null}
        </Row>
        {at ? <Text preset="caption">{formatOrderDateTime(at, locale)}</Text> : null}
      </View>
    </Row>
  );
}

/**
 * The Row stretches its columns to the same height, so the line, with its flex of 1, fills what
 * the words beside it need below the marker. The space between two steps is therefore a padding of
 * words: a gap between the rows would break the line.
 */
const styles = StyleSheet.create({
  track: { alignItems: 'center' },
  marker: { ...circle(36), borderWidth: 1 },
  line: { flex: 1, width: 2, minHeight: 12 },
  words: { flex: 1, alignItems: 'flex-start', paddingTop: 7, paddingBottom: 12 },
  wrap: { flexWrap: 'wrap' },
});
