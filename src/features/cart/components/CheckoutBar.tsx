import { AmountBar } from '@/components/toolbar/AmountBar';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  total: number;
  /** Where the button leads. */
  title?: string;
  isChanging: boolean;
  isReady: boolean;
  isBusy: boolean;
  onCheckoutPress: () => void;
}

/** The foot of the basket and of each step after it: what is to be paid, and the way on. */
export function CheckoutBar({ total, title, isChanging, isReady, isBusy, onCheckoutPress }: Props) {
  const { t } = useTranslation();
  return (
    <AmountBar
      amount={total}
      label={t('checkOut:total')}
      isChanging={isChanging}
      title={title ?? t('checkOut:proceedToCheckout')}
      disabled={!isReady}
      isBusy={isBusy}
      onPress={onCheckoutPress}
      testID="checkoutBar"
      testIdAmount="txtPrice"
      testIdButton="btnProceedToCheckoutButton"
      testIdTitle="ttlProceedToCheckoutButton"
    />
  );
}
