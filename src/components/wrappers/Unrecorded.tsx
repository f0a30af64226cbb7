import { View, type ViewProps } from 'react-native';

/** Keeps secrets out of recordings of the screen. Recorders find them by this name, which nobody should hear. */
export const Unrecorded = (props: ViewProps) => (
  <View {...props} accessibilityLabel="ph-no-capture" importantForAccessibility="no" collapsable={false} />
);
