import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';

/** Controls in their states, each with a name for the state. */
type Stories = Record<string, ReactNode>;

interface Props {
  stories: Stories;
}

export function StoryList({ stories }: Props) {
  return Object.entries(stories).map(([name, element]) => (
    <Fragment key={name}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.stage}>{element}</View>
    </Fragment>
  ));
}

/** Several controls beside each other. */
export const Row = ({ children, style }: { children: ReactNode; style?: ViewStyle }) => (
  <View style={[styles.row, style]}>{children}</View>
);

const styles = StyleSheet.create({
  name: { fontSize: 11, color: '#6b7280', marginTop: 20, marginBottom: 6, fontFamily: 'Lato-Regular' },
  stage: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
