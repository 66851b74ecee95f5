/** What the first screen is laid out by: the window's size, and what the device covers of it. */
export { initialWindowMetrics as windowMetrics } from 'react-native-safe-area-context';
