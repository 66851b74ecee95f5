import type { DeliveryStatus, MenuOrderStatus } from '../../src/core/records/orderStates';

/**
 * What an order goes through, and how many seconds each stage takes. Where an order stands follows
 * from the clock, so nothing has to run in between.
 */
export const STAGES = [
  { name: 'placed', status: 'pending', delivery: null, seconds: 15 },
  { name: 'checked', status: 'admin_confirmed', delivery: null, seconds: 15 },
  { name: 'confirmed', status: 'business_confirmed', delivery: 'pending_driver', seconds: 15 },
  {
    name: 'taken',
    status: 'delivery_accepted',
    delivery: 'driver_heading_to_business',
    seconds: 30,
  },
  {
    name: 'atShop',
    status: 'delivery_accepted',
    delivery: 'driver_arrived_at_business',
    seconds: 15,
  },
  {
    name: 'collected',
    status: 'delivery_picked',
    delivery: 'driver_heading_to_customer',
    seconds: 90,
  },
  { name: 'delivered', status: 'delivered', delivery: 'delivered', seconds: Infinity },
] as const satisfies {
  name: string;
  status: MenuOrderStatus;
  delivery: DeliveryStatus | null;
  seconds: number;
}[];

export type Stage = (typeof STAGES)[number]['name'];

export const STAGE_NAMES = STAGES.map(({ name }) => name);
export const isStage = (name: unknown): name is Stage => STAGE_NAMES.some((one) => one === name);
