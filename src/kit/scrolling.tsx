import type { Ref } from 'react';
import {
  FlatList as NativeList,
  ScrollView as NativeScrollView,
  type FlatListProps,
  type ScrollViewProps,
} from 'react-native';

/**
 * While the keyboard is open, React Native's own lists take the first tap on anything to close it,
 * also in a window that was opened from within them. In these, a button that is pressed is pressed.
 */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<NativeScrollView> }) => (
  <NativeScrollView keyboardShouldPersistTaps="handled" {...props} />
);
export type ScrollView = NativeScrollView;

/** The same, for a list that draws only the rows that can be seen. */
export const FlatList = <Item,>(props: FlatListProps<Item> & { ref?: Ref<NativeList<Item>> }) => (
  <NativeList keyboardShouldPersistTaps="handled" {...props} />
);
export type FlatList<Item> = NativeList<Item>;
