import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Text } from './Text';

/** Number at the corner of an icon; nothing for 0. */
export const CountBadge = ({ count, testID }: { count: number; testID: string }) =>
  count > 0 && (
    <View testID={testID} style={styles.badge}>
      <Text type="smaller" textType="bold" maxFontSizeMultiplier={1} style={styles.count}>
        {count}
      </Text>
    </View>
  );

const styles = createStyles(({ colors }) => ({
  badge: {
    position: 'absolute',
    top: -6,
    end: -10,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.deepRed,
  },
  count: { color: colors.white, fontSize: 10, lineHeight: 16 },
}));
