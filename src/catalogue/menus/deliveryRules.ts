import type { MenuOverview } from '@/core/records/menuOverview';

/** What delivery costs from this business. */
export const getDeliveryRules = (menu: MenuOverview | undefined) =>
  menu?.delivery_rules ?? menu?.settings?.delivery_rules ?? [];
