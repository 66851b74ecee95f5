import type { AppScreen } from './openScreen';

export const registration: AppScreen[] = [];
