import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/** Browsers bring a field into view by themselves. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <View style={styles.whole}>{children}</View>
);

/** A long page of fields above the keyboard. */
export const FieldsPage = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" {...props} />
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
