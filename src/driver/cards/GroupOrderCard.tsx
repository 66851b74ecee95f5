/*
 * Builds the card for an order collected from several businesses. The tab and the state of the
 * pickups decide the layout: while the driver is collecting, the stops come first and are open;
 * otherwise the customer does. Buttons send a GroupAction up through onAction, and the keys in
 * running tell which of them are busy. The one thing edited here is the counted amount, which
 * lives in a draft and travels with the final action.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDraft } from '@/core/forms/drafts';
import type { MessageKey, TextLookup } from '@/i18n/i18n';
import { normalizeDigits } from '@/i18n/digits';
import { useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Card } from '@/kit/Card';
import { Field } from '@/kit/Field';
import { Pill } from '@/kit/Pill';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { parted } from '@/orders/parted';

import { CardHead } from './CardHead';
import { parseCollectedAmount, toAmountText } from '../tasks/collectedAmount';
import { formatStatus } from '../tasks/deliveryStatus';
import { groupStepKey, type GroupAction } from '../tasks/deliverySteps';
import type { DeliveryTab, GroupDelivery } from '../tasks/deliveryTasks';
import { isGroupFullyPickedUp } from '../tasks/groupPickups';
import { PickupStop } from './PickupStop';
import { PlaceBlock } from './PlaceBlock';
import { StepButton } from './StepButton';

interface Props {
  group: GroupDelivery;
  activeTab: DeliveryTab;
  onAction: (action: GroupAction) => void;
  /** The keys of the steps that are on their way. */
  running: string[];
}

/** An order from several businesses, as its driver needs it. */
export const GroupOrderCard = memo(function GroupOrderCard(props: Props) {
  // The props stay together as one object because CashConfirmation takes the same set. memo
  // compares them shallowly, so a render is skipped only while group, onAction and running keep
  // their identity.
  const { group, activeTab, onAction, running } = props;
  const text = useText();
  const complete = isGroupFullyPickedUp(group);
  // True only on the active tab with pickups outstanding. Once they are complete there, the stops
  // close and move below the customer, and the cash form appears between the two. On the other
  // tabs it is false as well, but without the form.
  const isCollecting = activeTab === 'active' && !complete;
  // Built ahead, like the stops, because it goes into one of two positions. Without a customer it
  // is null and both positions stay empty.
  const home = group.customer ? (
    <PlaceBlock
      icon="solar:map-point-linear"
      title={text('delivery.customerContact')}
      place={group.customer}
    />
  ) : null;
  const stops = (
    <View style={[{ gap: 16 }, parted]}>
      <SectionHead title={`${text('delivery.pickupStops')} (${group.pickups.length})`} />
      {group.pickups.map((pickup, index) => (
        <PickupStop
          key={pickup.id ?? index}
          groupId={group.id}
          pickup={pickup}
          offered={activeTab === 'available'}
          open={isCollecting}
          onAction={onAction}
          running={running}
        />
      ))}
    </View>
  );
  return (
    <Card role="group" aria-label={group.public_code} style={{ gap: 12 }}>
      <Head group={group} isPast={activeTab === 'history'} />
      {isCollecting ? stops : home}
      {activeTab === 'active' && complete ? <CashConfirmation {...props} /> : null}
      {isCollecting ? home : stops}
      {activeTab === 'available' ? (
        <StepButton
          text={text('delivery.acceptDelivery')}
          busy={running.includes(groupStepKey(group.id, 'accept'))}
          onPress={() => onAction({ groupId: group.id, action: 'accept' })}
        />
      ) : null}
    </Card>
  );
});

/** Before, it names what is due; afterwards, what the driver has counted. */
function Head({ group, isPast }: Pick<Props, 'group'> & { isPast: boolean }) {
  const text = useText();
  const { delivery_status: status, public_code: code, amount_due, currency, cash } = group;
  const state = describeCash(text, cash.status);
  const head = { status, code, isPast };
  if (!isPast) {
    return (
      <CardHead
        {...head}
        due={formatMoney(amount_due, currency)}
        label={text('delivery.cashCollection')}
      >
        <Pill text={state} tone="warning" />
      </CardHead>
    );
  }
  // Compared with undefined rather than tested for truth, so that a counted 0 still appears as an
  // amount. Only when no count exists does the state of the payment stand there in words.
  return cash.collected === undefined ? (
    <CardHead {...head} inWords due={state} label={text('delivery.cashCollection')} />
  ) : (
    <CardHead
      {...head}
      due={formatMoney(cash.collected, currency)}
      label={text('delivery.amountCollected')}
    />
  );
}

const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * The driver says how much money there was, and with that, that the order has arrived. What was typed
 * outlasts the screen: in its place would stand what is due, and be taken for what was counted.
 */
function CashConfirmation({ group, onAction, running }: Props) {
  const text = useText();
  const due = { amountCollected: toAmountText(group.amount_due) };
  // The key carries the group's id, so that amounts typed for two groups stay apart. The amount
  // due is the value the field starts from.
  const { values, change } = useDraft(`cash of group ${group.id}`, due, DAY_MS);
  const { amountCollected } = values;
  // Only null means unreadable, so an amount that parses to 0 can be confirmed. The error also
  // needs some text: a field that was just emptied isn't scolded, though the button stays disabled
  // if its text can't be parsed. What is sent is the typed text with normalised digits, not the
  // parsed number.
  const unreadable = parseCollectedAmount(amountCollected) === null;
  return (
    <View style={styles.confirmation}>
      <Field
        latin
        label={text('delivery.amountCollected')}
        keyboardType="number-pad"
        placeholder="0"
        value={amountCollected}
        error={unreadable && amountCollected ? text('delivery.invalidCollectedAmount') : undefined}
        onChangeText={(amount) => change({ amountCollected: normalizeDigits(amount) })}
        after={
          <Text latin color={ZEZ_COLORS.muted}>
            {group.currency}
          </Text>
        }
      />
      <StepButton
        text={text('delivery.confirmDeliveredCollected')}
        busy={running.includes(groupStepKey(group.id, 'delivered'))}
        disabled={unreadable}
        onPress={() => onAction({ groupId: group.id, action: 'delivered', amountCollected })}
      />
    </View>
  );
}

/**
 * Partial makes the lookup of an unlisted status possibly undefined, which obliges describeCash to
 * handle it.
 */
const CASH_STATUSES: Partial<Record<string, MessageKey>> = {
  pending: 'myOrders.pending',
  collected: 'delivery.cashCollected',
};

/** A state of the payment that the app doesn't know is written with its own words. */
function describeCash(text: TextLookup, status: string) {
  // For an unlisted status, the replacement raises the first letter of each word: "partly paid"
  // would become "Partly Paid".
  const known = CASH_STATUSES[status];
  return known
    ? text(known)
    : formatStatus(status).replace(/\b\w/g, (letter) => letter.toUpperCase());
}

const styles = StyleSheet.create({
  confirmation: {
    gap: 12,
    padding: 12,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
