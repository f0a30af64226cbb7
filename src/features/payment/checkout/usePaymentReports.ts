import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { paymentEvents } from '../paymentEvents';
import type { Payment } from './usePayment';

/** Reports the payment step to analytics. Returns the function that updates what describes the checkout. */
export function usePaymentReports(
  { checkout, isLoading, latestCheckout }: Payment,
  hasPlans: boolean,
): () => void {
  const { isFromBasket = true, isLoggedInFromCart = false, modeOfDelivery } = useParams<'payment'>();
  const isReported = useRef(false);
  useEffect(paymentEvents.opened, []);

  const updateCheckoutDimensions = (): void => {
    const latest = latestCheckout();
    if (isHybris && latest) paymentEvents.setCheckoutDimensions(latest, isLoggedInFromCart);
  };
  const reportArrival = useLatest((): void => {
    const latest = latestCheckout();
    if (!latest) return;
    if (!isHybris) {
      if (latest.isBarredFromCash) paymentEvents.cashBarred(latest);
      return;
    }
    updateCheckoutDimensions();
    paymentEvents.checkoutStepReached(latest, isFromBasket);
    if (latest.wallet?.kind === 'wallet' && latest.wallet.used > 0) paymentEvents.walletPreselected();
  });
  const isArrived = checkout !== null && !isLoading;
  useEffect(() => {
    if (!isArrived || isReported.current) return;
    isReported.current = true;
    endPerformanceTracking(`${PagePerfBreakPoints.SHIPPING_TO_PAYMENT}-${modeOfDelivery}`);
    reportArrival.current();
  }, [isArrived, reportArrival, modeOfDelivery]);

  useEffect(() => {
    if (hasPlans) paymentEvents.plansOffered();
  }, [hasPlans]);
  return updateCheckoutDimensions;
}
