import type { ComponentPropsWithRef, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from './ScrollView';

/** A browser's window ends above its keyboard. */
export const useKeyboardHeight = (): number => 0;

/** Browsers bring a field into view by themselves. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <View style={styles.whole}>{children}</View>
);

/**
 * A long page of fields. It never takes the focus away while it scrolls: a browser also scrolls to the field that has
 * just been pressed.
 */
export const FieldsPage = (props: ComponentPropsWithRef<typeof ScrollView>) => <ScrollView {...props} />;

const styles = StyleSheet.create({ whole: { flex: 1 } });
