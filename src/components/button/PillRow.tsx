import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { createStyles } from '@/theme/createStyles';

/** Pills beside each other, more than the screen is wide. */
export const PillRow = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.row}
    style={styles.whole}
    testID={testID}
  >
    {children}
  </ScrollView>
);

const styles = createStyles(({ layout }) => ({
  // A press that lands beside a pill counts too, and what lies outside of the row is cut off.
  whole: { flexGrow: 0, marginVertical: -5 },
  row: { gap: 8, paddingVertical: 5, paddingHorizontal: layout.screenPadding, alignItems: 'center' },
}));
