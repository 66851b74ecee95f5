import type { AppScreen } from './openScreen';

export const football: AppScreen[] = [];
