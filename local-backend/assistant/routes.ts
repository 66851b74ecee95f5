import type { Routes } from '../protocol';

export const assistantRoutes: Routes = {};
