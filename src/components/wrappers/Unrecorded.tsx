import { View, type ViewProps } from 'react-native';

/** Around what is secret: recordings of the screen leave it out. */
export const Unrecorded = (props: ViewProps) => <View {...props} accessibilityLabel="ph-no-capture" />;
