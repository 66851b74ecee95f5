/*
 * Fits the orders into RecentPart, which cuts them to the latest few, and draws each with its
 * number, date and total. The orders have to arrive newest first, as joinOrders returns them,
 * because nothing is sorted here.
 */
import { View } from 'react-native';

import { toInstant } from '@/core/records/instant';
import { formatDate } from '@/i18n/dates';
import { useText } from '@/i18n/LocaleProvider';
import { formatAccountMoney } from '@/i18n/money';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';

import { inMenuCurrency, type IncomingOrder } from '../../orders/incomingOrder';
import { useMenuCurrency } from '../../useMenuCurrency';
import { usePanelNavigation } from '../usePanelNavigation';
import { RecentPart } from './RecentPart';

interface Props {
  orders?: IncomingOrder[];
  failed: boolean;
  onRetry: () => void;
}

/** The newest orders of all businesses. */
export function RecentOrders({ orders, failed, onRetry }: Props) {
  const text = useText();
  const navigation = usePanelNavigation();
  return (
    <RecentPart
      title={text('dashboard.recentMenuOrders')}
      link={{
        text: text('dashboard.viewAll'),
        // Goes without a businessId, unlike the alert for pending orders, since these rows come
        // from several businesses.
        onPress: () => navigation.navigate('MenuOrders'),
      }}
      items={orders}
      renderItem={(order) => <OrderRow order={order} />}
      empty={{ icon: 'solar:bag-check-linear', text: text('dashboard.noRecentOrders') }}
      failure={failed ? text('dashboard.ordersLoadError') : ''}
      onRetry={onRetry}
    />
  );
}

function OrderRow({ order }: { order: IncomingOrder }) {
  const text = useText();
  const { id, order_number, created_at, total, business_id } = order;
  // The hook has to run for each row, so an order that says its own currency passes undefined
  // instead of skipping the call. Only the others ask by their business.
  const menuCurrency = useMenuCurrency(order.says_currency ? undefined : business_id);
  const { currency } = inMenuCurrency(order, menuCurrency);
  // A leading # is taken off before one is added, so '#12' and '12' both show as #12. An empty
  // number falls back to the id, then to a dash.
  return (
    <Row justify="space-between" gap={12}>
      <View style={{ flex: 1, alignItems: 'flex-start' }}>
        <Row gap={4}>
          <Text preset="label">{text('dashboard.orderNumber')}</Text>
          <Text latin preset="label">
            {`#${order_number.replace(/^#/, '') || id || '-'}`}
          </Text>
        </Row>
        <Text latin preset="caption">
          {formatDate(toInstant(created_at))}
        </Text>
      </View>
      <Text latin preset="label" weight="bold">
        {formatAccountMoney(total, currency)}
      </Text>
    </Row>
  );
}
