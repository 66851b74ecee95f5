import type { Routes } from '../protocol';
import * as tasks from './tasks';

export const driverRoutes: Routes = {
  forSignedIn: {
    'GET /driver/profile': tasks.readDriver,
    'GET /driver/orders/available': tasks.listAvailableTasks,
    'GET /driver/orders/active': tasks.listActiveTasks,
  },
};
