/*
 * Wraps its children in two nested views, each casting its own shadow. The caller's styles come
 * last in both, so they override the built-in ones.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';

interface Props {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  innerViewStyle?: StyleProp<ViewStyle>;
}

/** A card with two shadows: an even one as its outline, and a softer one below. */
export const WithBoxShadow = ({ children, containerStyle, innerViewStyle }: Props) => (
  <View testID="viwOuterShadow" style={[styles.outer, containerStyle]}>
    <View testID="viwInnerShadow" style={[styles.inner, innerViewStyle]}>
      {children}
    </View>
  </View>
);

const styles = createStyles(({ colors }) => {
  // Both views share this colour and opacity. Android ignores shadowOpacity, shadowOffset and
  // shadowRadius, so there the inner view's elevation makes the shadow.
  const shadow = { shadowColor: colors.black8, shadowOpacity: 0.5 };
  return {
    outer: { ...shadow, shadowOffset: { width: 0, height: 0 }, shadowRadius: 2, overflow: 'visible' },
    inner: { ...shadow, shadowOffset: { width: 0, height: 2 }, shadowRadius: 10, elevation: 4 },
  };
});
