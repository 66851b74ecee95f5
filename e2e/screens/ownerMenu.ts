import type { AppScreen } from './openScreen';

export const ownerMenu: AppScreen[] = [];
