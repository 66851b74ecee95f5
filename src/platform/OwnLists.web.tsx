/** In a browser, a list in a window that was opened from within a list would show all rows and not scroll. */
export { VirtualizedListContextResetter as OwnLists } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
