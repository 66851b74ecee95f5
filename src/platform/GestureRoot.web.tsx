/** Gestures need no common root in a browser, so their library loads with the first that uses it. */
export { View as GestureRoot } from 'react-native';
