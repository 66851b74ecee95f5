import { StyleSheet, View } from 'react-native';

import { isBeingChecked, needsDecision } from '@/core/records/orderFacts';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import type { IncomingOrder } from './incomingOrder';

interface Props {
  businessName: string;
  /** How many orders wait for the business, or will soon. */
  count: number;
  /** Those in the list below. */
  orders?: IncomingOrder[];
}

/** Tells an owner of the orders that wait, and what can be done about them now. */
export function WaitingOrders({ businessName, count, orders = [] }: Props) {
  const text = useText();
  const advice = adviseOn(text, count, orders);
  return (
    <Row gap={10} role="status" style={styles.banner}>
      <Icon icon="solar:bell-bing-bold" width={22} color={config.colors.warning} />
      <View style={{ flex: 1 }}>
        <Text anyLanguage preset="label" weight="bold">
          {text('menuOrders.businessHasPendingOrders', undefined, { businessName, count })}
        </Text>
        {advice ? <Text preset="caption">{advice}</Text> : null}
      </View>
    </Row>
  );
}

/** Some may still be checked by Ziruzi, and a filter can hide them all. */
function adviseOn(text: TextLookup, count: number, orders: IncomingOrder[]) {
  const open = orders.filter(needsDecision).length;
  if (open) {
    return open < count
      ? text('menuOrders.confirmRejectSome', undefined, { count: open })
      : text('menuOrders.confirmRejectBelow');
  }
  return orders.some(isBeingChecked) ? text('menuOrders.beingChecked') : '';
}

const styles = StyleSheet.create({
  banner: {
    padding: 12,
    borderRadius: config.radius.medium,
    backgroundColor: config.colors.warningSoft,
    borderWidth: 1,
    borderColor: '#FCD34D',
  },
});
