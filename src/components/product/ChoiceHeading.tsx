import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isolateText } from '@/i18n/isolateText';
import { createStyles } from '@/theme/createStyles';
import { ErrorText } from '../text/ErrorText';
import { Text } from '../text/Text';

interface Props {
  title: string;
  /** The chosen value. */
  value?: string;
  /** The error that stops the shopper. */
  error?: string;
  children?: ReactNode;
  testID?: string;
}

/** Heading over options of one kind, such as "Colour: Navy", with room for further controls. */
export const ChoiceHeading = ({ title, value, error, children, testID }: Props) => (
  <View>
    <View style={styles.row}>
      <Text style={styles.title} numberOfLines={1} testID={testID}>
        <Text textType="bold">{value ? `${title}: ` : title}</Text>
        {value && isolateText(value)}
      </Text>
      {children}
    </View>
    <ErrorText type="small" style={styles.error}>
      {error}
    </ErrorText>
  </View>
);

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  title: { flexGrow: 1, flexShrink: 1 },
  error: { color: colors.errorRed, marginTop: 2 },
}));
