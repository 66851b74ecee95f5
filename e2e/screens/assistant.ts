import type { AppScreen } from './openScreen';

export const assistant: AppScreen[] = [];
