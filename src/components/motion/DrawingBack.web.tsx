import { StyleSheet, View } from 'react-native';
import type { DrawingBackProps } from './DrawingBackProps';

/** Text beside an icon that hides and shows at once: an animation would make scrolling stutter. */
export const DrawingBack = ({ isAway, children }: DrawingBackProps) => (
  <View style={isAway && styles.away}>{children}</View>
);

const styles = StyleSheet.create({ away: { display: 'none' } });
