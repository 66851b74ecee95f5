import type { AppScreen } from './openScreen';

export const driver: AppScreen[] = [];
