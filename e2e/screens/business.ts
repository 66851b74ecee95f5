import type { AppScreen } from './openScreen';

export const business: AppScreen[] = [];
