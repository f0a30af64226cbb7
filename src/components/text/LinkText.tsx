import type { TextProps as NativeTextProps } from 'react-native';
import type { KeyPress } from '@/components/base/KeyPress';
import { createStyles } from '@/theme/createStyles';
import { Text, type TextProps } from './Text';

/** A pressable part of a text, which the keyboard reaches too. */
export function LinkText({ onPress, style, ...others }: TextProps) {
  const byKeyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyPress) => {
      if (event.nativeEvent.key === 'Enter') onPress?.(event as never);
    },
  } as NativeTextProps;
  return (
    <Text
      role="link"
      suppressHighlighting
      {...(onPress && byKeyboard)}
      onPress={onPress}
      style={[styles.easy, style]}
      {...others}
    />
  );
}

// A larger press area that takes no space in the layout.
const styles = createStyles(() => ({ easy: { paddingVertical: 13, marginVertical: -13 } }));
