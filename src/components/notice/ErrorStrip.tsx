import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { ErrorText } from '../text/ErrorText';

interface Props {
  title?: string;
  text?: string;
  /** Button at the end. */
  children: ReactNode;
  testID?: string;
}

/** A strip across the page that says what is wrong, with a button against it. */
export const ErrorStrip = ({ title, text, children, testID }: Props) => (
  <View style={styles.strip} testID={testID}>
    <View style={styles.words}>
      <ErrorText textType="bold">{title}</ErrorText>
      <ErrorText>{text}</ErrorText>
    </View>
    {children}
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.roseWhite,
  },
  words: { flex: 1, gap: 2 },
}));
