import { StyleSheet, View } from 'react-native';
import type { DrawingBackProps } from './DrawingBackProps';

/** Words beside a sign that go and come again, at once: each step between the two would hold up a page that moves. */
export const DrawingBack = ({ isAway, children }: DrawingBackProps) => (
  <View style={isAway && styles.away}>{children}</View>
);

const styles = StyleSheet.create({ away: { display: 'none' } });
