import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  title?: string;
  text: string;
  actionTitle?: string;
  onActionPress?: () => void;
  testID: string;
}

/** A problem above the map, with its solution. */
export const PinNote = ({ title, text, actionTitle, onActionPress, testID }: Props) => (
  <View role="status" style={styles.note} testID={testID}>
    <FontIcon name="Info-circle" size={18} color={theme.colors.darkSaffron} />
    <View style={styles.words}>
      {title && (
        <Text type="small" textType="bold">
          {title}
        </Text>
      )}
      <Text type="small">{text}</Text>
    </View>
    {actionTitle && (
      <Button type="link" size="small" title={actionTitle} onPress={onActionPress} testIdButton="btnNote" />
    )}
  </View>
);

const styles = createStyles(({ colors }) => ({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.lightCream,
  },
  words: { flex: 1, gap: 2 },
}));
