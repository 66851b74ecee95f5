import type { MessageKey } from '@/i18n/i18n';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface OrderState {
  label: MessageKey;
  icon: string;
  color: string;
  background: string;
}

const PURPLE = { color: ZEZ_COLORS.purple, background: ZEZ_COLORS.softPurple };

/** The states of an order as its business names them. */
const ORDER_STATUS_CONFIG = new Map<string, OrderState>([
  [
    'pending',
    {
      label: 'menuOrders.pending',
      icon: 'solar:clock-circle-linear',
      color: config.colors.warning,
      background: config.colors.warningSoft,
    },
  ],
  [
    'admin_confirmed',
    {
      label: 'menuOrders.admin_confirmed',
      icon: 'solar:shield-check-linear',
      color: config.colors.violetInk,
      background: config.colors.violetSoft,
    },
  ],
  [
    'business_confirmed',
    { label: 'menuOrders.business_confirmed', icon: 'solar:check-circle-linear', ...PURPLE },
  ],
  [
    'delivery_accepted',
    { label: 'menuOrders.delivery_accepted', icon: 'solar:delivery-linear', ...PURPLE },
  ],
  [
    'delivery_picked',
    {
      label: 'menuOrders.delivery_picked',
      icon: 'solar:bag-check-linear',
      color: config.colors.info,
      background: config.colors.infoSoft,
    },
  ],
  ['delivered', { label: 'menuOrders.delivered', icon: 'solar:check-circle-linear', ...PURPLE }],
  [
    'rejected',
    {
      label: 'menuOrders.rejected',
      icon: 'solar:close-circle-linear',
      color: ZEZ_COLORS.danger,
      background: config.colors.dangerSoft,
    },
  ],
]);

/** A state without words of its own shows as the server calls it. */
export const getOrderState = (status: string): Omit<OrderState, 'label'> & { label?: MessageKey } =>
  ORDER_STATUS_CONFIG.get(status) ?? {
    icon: 'solar:bag-4-linear',
    color: config.colors.placeholder,
    background: config.colors.grey,
  };

/** What the list can be narrowed to. */
export const ORDER_STATUS_FILTERS = [...ORDER_STATUS_CONFIG]
  .filter(([status]) => status !== 'pending')
  .map(([status, { label }]) => ({ status, label }));

/** How a delivery stands, in the business's words. */
export const DELIVERY_STATUS_LABELS = new Map<string, MessageKey>([
  ['pending_driver', 'menuOrders.pending_driver'],
  ['driver_heading_to_business', 'menuOrders.driver_heading_to_business'],
  ['driver_arrived_at_business', 'menuOrders.driver_arrived_at_business'],
  ['driver_heading_to_customer', 'menuOrders.driver_heading_to_customer'],
  ['delivered', 'menuOrders.delivered'],
  ['delivery_rejected', 'menuOrders.delivery_rejected'],
]);
