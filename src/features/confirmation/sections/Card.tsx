/*
 * Draws its children in a white, padded column, below a heading if there is a title.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title?: string;
  children: ReactNode;
  testID?: string;
}

export const Card = ({ title, children, testID }: Props) => (
  <View style={styles.card} testID={testID}>
    {title && (
      <Text role="heading" type="medium" textType="bold">
        {title}
      </Text>
    )}
    {children}
  </View>
);

/**
 * The gap separates the heading from the content as well as the children from each other.
 */
const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 14, padding: layout.screenPadding, backgroundColor: colors.white },
}));
