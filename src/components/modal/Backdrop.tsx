import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** Milliseconds in which presses are ignored: a double tap must not close the sheet that it has opened. */
const OPENING = 350;

/** The dimmed screen behind a modal. Keyboards and screen readers close the modal by other ways. */
export function Backdrop({ onPress, style }: Props) {
  const [since] = useState(Date.now);
  return (
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      onPress={() => {
        if (Date.now() - since > OPENING) onPress?.();
      }}
      testID="backdrop"
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}
