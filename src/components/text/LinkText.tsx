import type { TextProps as NativeTextProps } from 'react-native';
import { Text, type TextProps } from './Text';

interface KeyPress {
  nativeEvent: { key: string };
}

/** A pressable part of a text, which the keyboard reaches too. */
export function LinkText({ onPress, ...others }: TextProps) {
  const byKeyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyPress) => {
      if (event.nativeEvent.key === 'Enter') onPress?.(event as never);
    },
  } as NativeTextProps;
  return <Text role="link" suppressHighlighting {...(onPress && byKeyboard)} onPress={onPress} {...others} />;
}
