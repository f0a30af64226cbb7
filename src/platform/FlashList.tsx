import { type FlashListProps, type FlashListRef, FlashList as NativeFlashList } from '@shopify/flash-list';
import type { Ref } from 'react';

/** A press works while the keyboard is open, as in `ScrollView`. */
export const FlashList = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <NativeFlashList keyboardShouldPersistTaps="handled" {...props} />
);
