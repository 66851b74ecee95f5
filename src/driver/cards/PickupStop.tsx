/*
 * Draws one stop of a group: a numbered badge, the business with its status in words, the notes
 * and, when a step is due, the button for it. The parent holds the state: a press sends the group,
 * the stop and the action up through `onAction`, and the button turns busy once the key of that
 * step is in `running`.
 */
import { StyleSheet, View } from 'react-native';

import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';

import { OrderNotes } from '@/orders/OrderNotes';

import { describeStatus, formatStatus } from '../tasks/deliveryStatus';
import { groupStepKey, type GroupAction } from '../tasks/deliverySteps';
import type { OrderGroupPickup } from '../tasks/deliveryTasks';
import { getGroupPickupAction } from '../tasks/groupPickups';
import { StepButton } from './StepButton';

interface Props {
  groupId: string;
  pickup: OrderGroupPickup;
  /** Whether the group waits for somebody who takes it. */
  offered: boolean;
  /** Whether the driver is collecting. */
  open: boolean;
  onAction: (action: GroupAction) => void;
  /**
   * Keys of the steps under way. They have to be built with `groupStepKey` from the same group,
   * action and stop, or the button here wouldn't show that its step is running.
   */
  running: string[];
}

/** One of the businesses on the way, and its part of the order. */
export function PickupStop({ groupId, pickup, offered, open, onAction, running }: Props) {
  const text = useText();
  const { id, sequence, business_name, business_address, status, notes } = pickup;
  const collected = status === 'delivery_picked';
  // False while the driver isn't collecting, whatever the stop's own status; the button needs both
  // `open` and an action for this stop.
  const action = open && getGroupPickupAction(pickup);
  return (
    <View style={{ gap: 12 }}>
      <Row gap={12} align="flex-start">
        <View style={[styles.badge, collected && styles.done]}>
          <Text
            latin
            size={14}
            weight="bold"
            color={collected ? ZEZ_COLORS.card : ZEZ_COLORS.purple}
          >
            {sequence}
          </Text>
        </View>
        <View style={styles.words}>
          <Text anyLanguage weight="semiBold" numberOfLines={2}>
            {business_name}
          </Text>
          <Text preset="caption">{describeStop(text, status, offered)}</Text>
          {business_address ? (
            <Text anyLanguage size={14} numberOfLines={2}>
              {business_address}
            </Text>
          ) : null}
        </View>
      </Row>
      <OrderNotes notes={notes} />
      {action ? (
        <StepButton
          text={text('delivery.pickedUp')}
          color={config.colors.violetInk}
          busy={running.includes(groupStepKey(groupId, action, id))}
          onPress={() => onAction({ groupId, pickupId: id, action })}
        />
      ) : null}
    </View>
  );
}

/**
 * The order of the checks matters: a collected stop says so even while the group is offered. For
 * 'pending_driver', `offered` decides: false gives the text for not picked up, true goes on to the
 * general description of the status.
 */
function describeStop(text: TextLookup, status: string, offered: boolean) {
  if (status === 'delivery_picked') return text('delivery.pickedUp');
  // A stop waits for its driver until they have been there, whoever has taken the group.
  if (status === 'pending_driver' && !offered) return text('delivery.notPickedUp');
  // A status without a label has no translation to look up, so its own text is formatted and
  // shown.
  const { label } = describeStatus(status);
  return label ? text(label) : formatStatus(status);
}

const styles = StyleSheet.create({
  badge: { ...circle(32), backgroundColor: ZEZ_COLORS.softPurple },
  done: { backgroundColor: ZEZ_COLORS.purple },
  words: { flex: 1, alignItems: 'flex-start' },
});
