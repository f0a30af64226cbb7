import { View, type ViewProps } from 'react-native';

const take = () => true;

/** Takes the touches of what it lies over, and keeps screen readers from going there. */
export const Cover = (props: ViewProps) => (
  <View accessibilityViewIsModal onStartShouldSetResponder={take} {...props} />
);
