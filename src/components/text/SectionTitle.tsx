import { View } from 'react-native';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Button } from '../button/Button';
import { Text } from './Text';

interface Props {
  title: string;
  /** A link at the end. */
  action?: string;
  onActionPress?: () => void;
  testIdAction?: string;
  testID?: string;
}

/** Takes no room if editors have left the title out. */
export const SectionTitle = ({ title, action, onActionPress, testIdAction, testID }: Props) =>
  title !== '' && (
    <View style={styles.row}>
      <Text type="medium" textType="bold" role="heading" style={styles.title} testID={testID}>
        {title}
      </Text>
      {action && (
        <Button
          type="link"
          size="small"
          title={action}
          titleStyle={isHybris && styles.action}
          onPress={onActionPress}
          testIdButton={testIdAction}
        />
      )}
    </View>
  );

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: layout.screenPadding,
  },
  title: { flexShrink: 1 },
  action: { color: colors.areaColor },
}));
