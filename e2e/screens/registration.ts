import { openRoute } from '../openRoute';
import type { AppScreen } from './openScreen';
import { NEWCOMER } from './people';

const open = openRoute('BusinessManagement', { screen: 'NewBusiness' });

export const registration: AppScreen[] = [{ name: 'registration', phone: NEWCOMER, path: [open] }];
