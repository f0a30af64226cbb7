/*
 * Offers payment with points in the basket, provided that the feature is on, the loyalty account
 * is linked to the user and there are payable points to read. A payment runs through
 * payWithPoints, and its busy state is merged with the basket's own changes.
 */
import { View } from 'react-native';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { UnusablePointsNote } from '@/features/loyalty/basket/UnusablePointsNote';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { readPayablePoints } from '@/features/payment/checkout/readPayablePoints';
import { PointsTender } from '@/features/payment/components/PointsTender';
import { messageOf } from '@/store/request';
import { createStyles } from '@/theme/createStyles';
import { payWithPoints } from './payWithPoints';

/** Lets members pay a part with points before the payment step. */
export function PayWithOvantiBasket({ cart, isChanging }: { cart: Cart; isChanging: boolean }) {
  const { loyalty } = useMembership();
  // The failure is caught inside the handler, so it ends in an alert and the press does not
  // reject.
  const { isBusy: isPaying, onPress: pay } = useBusyPress((points: number) =>
    payWithPoints(points).catch((error) => AlertHelper.error({ message: messageOf(error) })),
  );
  // Stands below the hooks, which must run even when nothing is shown.
  if (!ConfigHelper.shouldEnableOvantiTierChanges() || !loyalty?.isLinkedToUser) return null;
  const points = readPayablePoints(cart, loyalty);
  if (!points) return null;
  // A cross-border basket with 0 points used gets only the note. If points are already used, say
  // 50, the tender stays so that they can still be managed.
  return (
    <View style={styles.card} testID="payWithPoints">
      {cart.isCrossBorderTransaction && points.used <= 0 ? (
        <UnusablePointsNote />
      ) : (
        <PointsTender points={points} cart={cart} isChanging={isChanging || isPaying} pay={pay} />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: { paddingVertical: 12, paddingHorizontal: layout.screenPadding, backgroundColor: colors.white },
}));
