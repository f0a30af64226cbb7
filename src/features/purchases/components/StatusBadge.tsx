import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { Consignment } from '@/features/orders/models/Consignment';
import { type OrderState, STATE_NAMES } from '@/features/orders/models/orderState';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  state: OrderState;
  /** The parcel, which may have its own word for the state. */
  parcel?: Consignment;
}

/** State of a part of an order: green when delivered, red when it never will be. */
export function StatusBadge({ state, parcel }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.badge, styles[state]]}>
      <Text type="small" textType="bold" style={styles[`${state}Text`]} testID="lblOrderState">
        {parcel?.state === state ? parcel.stateName : t(STATE_NAMES[state])}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12 },
  placed: { backgroundColor: colors.goldenYellowTint },
  processing: { backgroundColor: colors.goldenYellowTint },
  failed: { backgroundColor: colors.goldenYellowTint },
  ready: { backgroundColor: colors.freshGreenOverlay },
  shipped: { backgroundColor: colors.peachPuff },
  delivered: { backgroundColor: colors.freshGreenOverlay },
  collected: { backgroundColor: colors.freshGreenOverlay },
  returning: { backgroundColor: colors.snow },
  changing: { backgroundColor: colors.snow },
  cancelled: { backgroundColor: colors.roseWhite },
  returned: { backgroundColor: colors.roseWhite },
  placedText: { color: colors.goldenrod },
  processingText: { color: colors.goldenrod },
  failedText: { color: colors.goldenrod },
  readyText: { color: colors.jade },
  shippedText: { color: colors.orange },
  deliveredText: { color: colors.jade },
  collectedText: { color: colors.jade },
  returningText: { color: colors.gray },
  changingText: { color: colors.gray },
  cancelledText: { color: colors.frenchRose },
  returnedText: { color: colors.frenchRose },
}));
