/*
 * Builds the card for an order from one business and offers the step that can follow.
 * findDeliveryState gives a nextStep for the order's status, which picks the buttons on the active
 * tab and decides whether shop or customer stands first. A button calls onAction with the order's
 * id and an action, and the key made from the same two is looked up in running to mark it busy.
 * The card keeps no delivery state; it only remembers whether the goods are expanded.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';

import { formatTrackingPhone } from '@/core/phone/phoneNumbers';
import { partsOfPlace } from '@/core/records/cityName';
import { findDeliveryState } from '@/core/records/orderStates';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Card } from '@/kit/Card';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config } from '@/kit/theme';
import { OrderNotes } from '@/orders/OrderNotes';
import { getBusinessName } from '@/orders/orderParties';
import { parted } from '@/orders/parted';

import { CardHead } from './CardHead';
import { orderStepKey, type DeliveryAction } from '../tasks/deliverySteps';
import type { DeliveryTab, SingleDelivery } from '../tasks/deliveryTasks';
import { ItemRow } from './ItemRow';
import { PartnerBlock } from './PartnerBlock';
import { PlaceBlock } from './PlaceBlock';
import { StepButton } from './StepButton';

interface Props {
  order: SingleDelivery;
  activeTab: DeliveryTab;
  onAction: (orderId: string, action: DeliveryAction) => void;
  /** The keys of the steps that are on their way. */
  running: string[];
  onImagePress: (address: string) => void;
}

/** An order from one business, as its driver needs it. Memoised: drivers have years of them. */
export const OrderCard = memo(function OrderCard(props: Props) {
  const { order, activeTab, onImagePress } = props;
  const text = useText();
  const { locale } = useLocale();
  const { business, business_id, customer, external } = order;
  // The payment method alone isn't enough: the order must be external too. Prepaid puts words in
  // place of the amount and drops the label, so the driver isn't told to collect cash.
  const prepaid = !!external && order.payment_method === 'prepaid';
  const code = `#${order.id}`;
  const isPast = activeTab === 'history';
  // The name falls back to the business's number, so an unnamed business 12 reads "#12"; with
  // neither, it is empty and PlaceBlock leaves the line out.
  const shop = (
    <PlaceBlock
      icon="solar:shop-linear"
      title={text('delivery.businessAddress')}
      place={{
        name: getBusinessName(order, locale) || (business_id ? `#${business_id}` : ''),
        address: business.address,
        position: business.position,
      }}
      fullAddress={partsOfPlace(business.address, business.city, business.province).join(' · ')}
    />
  );
  // The name must follow the spread to replace the customer's own. It falls back to the formatted
  // phone, then to "-".
  const home = (
    <PlaceBlock
      icon="solar:map-point-linear"
      title={text('delivery.customerAddress')}
      place={{ ...customer, name: customer.name || formatTrackingPhone(customer.phone) || '-' }}
    />
  );
  // The next step stands below the place where it is taken, so that nobody has to look for it.
  const steps = <Steps {...props} />;
  // True once the only thing left is to hand the goods over: the customer then moves above the
  // shop, with the steps directly below on the active tab. A status without a known state gives
  // false, so the shop stays first.
  const isCollected = findDeliveryState(order.delivery_status)?.nextStep === 'delivered';
  // The points discount begins with U+200E, the left-to-right mark, which keeps the minus sign in
  // front of the amount in right-to-left text.
  return (
    <Card role="group" aria-label={code} style={{ gap: 12 }}>
      <CardHead
        status={order.delivery_status}
        code={code}
        due={prepaid ? text('delivery.externalPrepaid') : formatMoney(order.total, order.currency)}
        label={
          prepaid || order.delivery_status === 'delivery_rejected'
            ? undefined
            : text(isPast ? 'delivery.cashOnDelivery' : 'delivery.collectCash')
        }
        inWords={prepaid}
        isPast={isPast}
      >
        {order.zez_points_discount_iqd > 0 ? (
          <Text preset="caption">
            {text('delivery.zezPointsDiscount')}:{' '}
            {`\u200E-${formatMoney(order.zez_points_discount_iqd, 'IQD')}`}
          </Text>
        ) : null}
      </CardHead>
      {isCollected ? home : shop}
      {activeTab === 'active' ? steps : null}
      {isCollected ? shop : home}
      {activeTab === 'available' ? steps : null}
      {external ? (
        <PartnerBlock partner={external} code={code} onImagePress={onImagePress} />
      ) : null}
      <OrderNotes notes={order.notes} />
      <Items {...props} />
    </Card>
  );
});

/** What the driver can report next. It stands above the goods, which can be many. */
function Steps({ order, activeTab, onAction, running }: Props) {
  const text = useText();
  // Builds busy and onPress from one action, so that a button can't show the progress of a
  // different step from the one it starts.
  const stepsOf = (action: DeliveryAction) => ({
    busy: running.includes(orderStepKey(order.id, action)),
    onPress: () => onAction(order.id, action),
  });
  // Comes before the status is looked at: an offer can only be accepted, whatever step its status
  // would lead to. History doesn't get this far, as the card places the steps on the other two
  // tabs only.
  if (activeTab === 'available') {
    return <StepButton text={text('delivery.acceptDelivery')} {...stepsOf('accept')} />;
  }
  switch (findDeliveryState(order.delivery_status)?.nextStep) {
    case 'picked-up':
      return (
        <StepButton
          text={text('delivery.pickedUpOrder')}
          color={config.colors.violetInk}
          {...stepsOf('picked-up')}
        />
      );
    case 'delivered':
      return (
        <View style={{ gap: 12 }}>
          <StepButton text={text('delivery.delivered')} {...stepsOf('delivered')} />
          <StepButton
            seldom
            text={text('delivery.notDelivered')}
            color={config.colors.dangerInk}
            {...stepsOf('not-delivered')}
          />
        </View>
      );
    // Reached when the status has no known state, or one whose next step isn't the driver's to
    // report here.
    default:
      return null;
  }
}

/** How many things tell enough of an order to choose it. */
const PREVIEW = 3;

function Items({ order, activeTab, onImagePress }: Props) {
  const text = useText();
  const [expanded, setExpanded] = useState(false);
  const { items } = order;
  // On the available tab, 8 items give 5 hidden: the first 3 show, and the link says "+5". With 3
  // or fewer it is 0 and there is no link. Expanding doesn't change the number, so the link stays
  // to fold the list again. On the other tabs it is 0 and everything shows, since the driver has
  // to collect all of it.
  const hidden = activeTab === 'available' ? Math.max(0, items.length - PREVIEW) : 0;
  const shown = hidden && !expanded ? items.slice(0, PREVIEW) : items;
  // Stands after the hooks, because React needs them to run in the same order on each render, even
  // for an order without items.
  if (!items.length) return null;
  return (
    <View style={[{ gap: 12 }, parted]}>
      <SectionHead title={`${text('delivery.items')} (${items.length})`} />
      {shown.map((item, index) => (
        <ItemRow
          key={item.id ?? index}
          item={item}
          currency={order.currency}
          onImagePress={onImagePress}
        />
      ))}
      {hidden ? (
        <TextLink
          icon={expanded ? 'solar:alt-arrow-up-linear' : 'solar:alt-arrow-down-linear'}
          text={
            expanded
              ? text('delivery.showFewerItems')
              : text('delivery.moreItems', undefined, { count: `+${hidden}` })
          }
          onPress={() => setExpanded(!expanded)}
        />
      ) : null}
    </View>
  );
}
