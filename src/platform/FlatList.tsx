import type { Ref } from 'react';
import { type FlatListProps, FlatList as NativeFlatList } from 'react-native';

export type FlatList<Item> = NativeFlatList<Item>;

/** A press works while the keyboard is open, as in `ScrollView`. */
export const FlatList = <Item,>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) => (
  <NativeFlatList keyboardShouldPersistTaps="handled" {...props} />
);
