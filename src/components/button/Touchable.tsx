import { type ReactNode, useMemo } from 'react';
import {
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Drawing } from '@/platform/Drawing';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
  /** Whether what the button switches is on. */
  'aria-pressed'?: boolean;
}

const equalInsets = (size: number): Insets => ({ top: size, bottom: size, left: size, right: size });

/** Any pressable area: dims when pressed, is announced as a button, and can react beyond its edges. */
export function Touchable({
  activeOpacity = 0.6,
  hitSlop,
  style,
  children,
  disabled,
  'aria-pressed': isPressed,
  ...others
}: TouchableProps) {
  const touch = useMemo(() => {
    const insets = typeof hitSlop === 'number' ? equalInsets(hitSlop) : hitSlop;
    return insets && Drawing.widenedTouch(insets);
  }, [hitSlop]);
  const { onPress, onLongPress, accessible = true, role } = others;
  // Without a handler this is a plain view, not a disabled button.
  if (!onPress && !onLongPress && !disabled) {
    return (
      <View {...(others as ViewProps)} style={style}>
        {children}
      </View>
    );
  }

  return (
    <Pressable
      {...Drawing.pressed(isPressed)}
      {...others}
      role={role ?? (accessible ? 'button' : undefined)}
      disabled={disabled}
      aria-disabled={disabled || undefined}
      hitSlop={hitSlop}
      tabIndex={accessible && !disabled ? 0 : -1}
      style={({ pressed }) => [Drawing.softly, style, pressed && { opacity: activeOpacity }]}
    >
      {touch && <View style={touch} />}
      {children}
    </Pressable>
  );
}
