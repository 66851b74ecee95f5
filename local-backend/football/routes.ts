import type { Routes } from '../protocol';

export const footballRoutes: Routes = {};
