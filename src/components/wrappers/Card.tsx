/*
 * Lays out a white block with an optional heading row above its children.
 */
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /**
   * Without a title the whole heading row is left out, and the action with it.
   */
  title?: string;
  /** Button at the end of the title. */
  action?: ReactNode;
  children: ReactNode;
  testIdTitle?: string;
  testID?: string;
  ref?: Ref<View>;
}

/** A white part of a page, over its whole width. */
export const Card = ({ title, action, children, testIdTitle, testID, ref }: Props) => (
  <View ref={ref} style={styles.card} testID={testID}>
    {title && (
      <View style={styles.heading}>
        <Text role="heading" type="medium" textType="bold" style={styles.title} testID={testIdTitle}>
          {title}
        </Text>
        {action}
      </View>
    )}
    {children}
  </View>
);

/**
 * Declared below Card, which reads it only when drawn. The title grows to push the action to the
 * end of the row, and the row wraps when both don't fit.
 */
const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 14, padding: layout.screenPadding, backgroundColor: colors.white },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  title: { flexGrow: 1, flexShrink: 1 },
}));
