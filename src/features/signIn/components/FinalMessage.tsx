import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

export interface FinalMessageProps {
  heading?: string;
  text?: string;
}

/** The end of a verification, in place of its form. */
export const FinalMessage = ({ heading, text }: FinalMessageProps) => (
  <View style={styles.message} testID="otpResponse">
    {heading && (
      <Text role="heading" type="large" textType="bold" style={styles.centred}>
        {heading}
      </Text>
    )}
    {Boolean(text) && <Text style={styles.centred}>{text}</Text>}
  </View>
);

const styles = createStyles(() => ({
  message: { gap: 12, paddingVertical: 24 },
  centred: { textAlign: 'center' },
}));
