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
  whole: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: layout.screenPadding, alignItems: 'center' },
}));
