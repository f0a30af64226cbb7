import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** The dimmed screen behind a modal. Keyboards and screen readers close the modal by other ways. */
export const Backdrop = ({ onPress, style }: Props) => (
  <Pressable
    accessible={false}
    aria-hidden
    tabIndex={-1}
    onPress={onPress}
    testID="backdrop"
    style={[StyleSheet.absoluteFill, style]}
  />
);
