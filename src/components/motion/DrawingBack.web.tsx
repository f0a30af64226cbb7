import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type DrawingBackProps, LONGEST, MOVE } from './DrawingBackProps';
import { prefersLessMotion } from './motion';

/** Words beside a sign that draw back into it, and come out again. The browser moves them without the scripts. */
export const DrawingBack = ({ isAway, children }: DrawingBackProps) => (
  <View style={[styles.words, isAway && styles.away, !prefersLessMotion() && styles.moving]}>{children}</View>
);

const styles = StyleSheet.create({
  words: { maxWidth: LONGEST, opacity: 1 },
  away: { maxWidth: 0, opacity: 0 },
  moving: { transitionProperty: 'max-width, opacity', transitionDuration: `${MOVE}ms` } as ViewStyle,
});
