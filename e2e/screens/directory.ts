import type { AppScreen } from './openScreen';
import { SILVER_CUSTOMER } from './people';
import { press } from './steps';

export const directory: AppScreen[] = [
  { name: 'category', phone: SILVER_CUSTOMER, path: [press('Restaurant')] },
  { name: 'age-question', path: [press('VIP Smokers')] },
];
