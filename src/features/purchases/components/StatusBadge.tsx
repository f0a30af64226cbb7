import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { OrderState } from '@/features/orders/models/orderState';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Background and text of each state. */
const COLOURS = {
  placed: ['goldenYellowTint', 'goldenrod'],
  processing: ['goldenYellowTint', 'goldenrod'],
  failed: ['goldenYellowTint', 'goldenrod'],
  ready: ['freshGreenOverlay', 'jade'],
  shipped: ['peachPuff', 'orange'],
  delivered: ['freshGreenOverlay', 'jade'],
  collected: ['freshGreenOverlay', 'jade'],
  returning: ['snow', 'gray'],
  changing: ['snow', 'gray'],
  cancelled: ['roseWhite', 'frenchRose'],
  returned: ['roseWhite', 'frenchRose'],
} as const satisfies Record<OrderState, [background: string, text: string]>;

interface Props {
  state: OrderState;
  text: string;
  testID?: string;
}

/** State of an order or of a part of it: green when delivered, red when it never will be. */
export function StatusBadge({ state, text, testID = 'lblOrderState' }: Props) {
  const [background, ink] = COLOURS[state];
  return (
    <View style={[styles.badge, { backgroundColor: theme.colors[background] }]}>
      <Text type="small" textType="bold" style={{ color: theme.colors[ink] }} testID={testID}>
        {text}
      </Text>
    </View>
  );
}

const styles = createStyles(() => ({
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12 },
}));
