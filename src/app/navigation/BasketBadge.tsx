import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AutomationUtils } from '@/components/AutomationUtils';
import { Text } from '@/components/text/Text';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { createStyles } from '@/theme/createStyles';

/** The number of pieces in the basket, at the corner of its icon. */
export default function BasketBadge() {
  const count = useSelector(CartSelector.getBasketCount);
  if (count <= 0) return null;
  return (
    <View {...AutomationUtils.testProps('basketBadge')} style={styles.badge}>
      <Text type="smaller" textType="bold" allowFontScaling={false} style={styles.count}>
        {count}
      </Text>
    </View>
  );
}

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
