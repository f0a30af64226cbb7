import { Card } from '@/components/wrappers/Card';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import type { Order } from '@/features/orders/models/Order';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CashbackContainer } from './CashbackContainer';
import { useCashback } from './useCashback';

/** What an order brings into the wallet. It waits until the shopper's membership is known. */
export function OrderCashback({ order }: { order: Order }) {
  const navigation = useAppNavigation();
  const { loyalty } = useMembership();
  const cashbackData = useCashback(order);
  if (!cashbackData || !loyalty) return null;
  return (
    <Card>
      <CashbackContainer
        cashbackData={cashbackData}
        ovantiStatus={loyalty.memberLinkingStatus}
        onViewWalletTap={() =>
          navigation.navigate(routeInStack(RouteNames.ovantiPayWalletScreen, navigation), {
            isOvantiPay: true,
          })
        }
        onActivateWalletTap={() => navigateToLoyaltyScreen(navigation)}
        onContactUsTap={() => navigation.navigate(RouteNames.writeToUs)}
      />
    </Card>
  );
}
