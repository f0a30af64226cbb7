import type { ComponentPropsWithRef } from 'react';
import { ScrollView as NativeScrollView } from 'react-native';

export type ScrollView = NativeScrollView;

/** A press works while the keyboard is open. React Native's own list only closes the keyboard then. */
export const ScrollView = (props: ComponentPropsWithRef<typeof NativeScrollView>) => (
  <NativeScrollView keyboardShouldPersistTaps="handled" {...props} />
);
