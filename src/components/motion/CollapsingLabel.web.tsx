import { StyleSheet, View } from 'react-native';
import type { CollapsingLabelProps } from './CollapsingLabelProps';

/** Text beside an icon that hides and shows at once: an animation would make scrolling stutter. */
export const CollapsingLabel = ({ isCollapsed, children }: CollapsingLabelProps) => (
  <View style={isCollapsed && styles.away}>{children}</View>
);

const styles = StyleSheet.create({ away: { display: 'none' } });
