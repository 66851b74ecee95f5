import { createContext, type ReactNode } from 'react';

/** What draws the toasts. A sheet is a window of its own on a phone, and brings its own along. */
export const ToastHostContext = createContext<ReactNode>(null);
