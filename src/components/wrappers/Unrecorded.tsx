import { View, type ViewProps } from 'react-native';

/** Keeps secrets out of recordings of the screen. */
export const Unrecorded = (props: ViewProps) => <View {...props} accessibilityLabel="ph-no-capture" />;
