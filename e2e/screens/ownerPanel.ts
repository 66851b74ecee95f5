import type { AppScreen } from './openScreen';

export const ownerPanel: AppScreen[] = [];
