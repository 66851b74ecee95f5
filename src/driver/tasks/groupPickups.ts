import type { GroupDelivery, OrderGroupPickup } from './deliveryTasks';

const NOT_YET_COLLECTED = ['pending_driver', 'driver_arrived_at_business'];

/** What the driver can report of a stop; nothing once it is done. */
export const getGroupPickupAction = ({ status }: Pick<OrderGroupPickup, 'status'>) =>
  NOT_YET_COLLECTED.includes(status) ? 'picked-up' : null;

/** Whether the driver has all parts of a group, and can bring them. */
export const isGroupFullyPickedUp = ({ pickups }: Pick<GroupDelivery, 'pickups'>) =>
  pickups.length > 0 && pickups.every(({ status }) => status === 'delivery_picked');
