import { createContext } from 'react';

/** Whether a button shares a row with others. By itself, since the start has buttons and no such row. */
export const InButtonRow = createContext(false);
