/*
 * Joins an order's cashback with the shopper's membership and shows both in a card. It decides
 * where the container's taps lead: to the wallet screen, to the form for writing to us, or to the
 * activation modal, whose visibility is the only state held here.
 */
import { useState } from 'react';
import { Card } from '@/components/wrappers/Card';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import type { Order } from '@/features/orders/models/Order';
import { OvantiPayWalletActivateModal } from '@/features/ovantiPay/activation/OvantiPayWalletActivateModal';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CashbackContainer } from './CashbackContainer';
import { useCashback } from './useCashback';

/** Cashback for an order. Waits until the shopper's membership is known. */
export function OrderCashback({ order }: { order: Order }) {
  const navigation = useAppNavigation();
  const { loyalty } = useMembership();
  const cashbackData = useCashback(order);
  const [isActivating, setActivating] = useState(false);
  // Has to stay below the hooks, which React needs in the same order on each render. An order
  // without cashback data draws nothing either.
  if (!cashbackData || !loyalty) return null;
  const openWallet = () => navigation.navigate('ovantiPayWalletScreen', { isOvantiPay: true });
  return (
    <Card>
      <CashbackContainer
        cashbackData={cashbackData}
        ovantiStatus={loyalty.memberLinkingStatus}
        onViewWalletTap={openWallet}
        onActivateWalletTap={() => setActivating(true)}
        onContactUsTap={() => navigation.navigate('writeToUs')}
      />
      <OvantiPayWalletActivateModal
        isVisible={isActivating}
        onDismiss={() => setActivating(false)}
        onViewWallet={openWallet}
      />
    </Card>
  );
}
