import { AmountBar } from '@/components/toolbar/AmountBar';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  total: number;
  /** A note on charges that may still be added. */
  note?: string;
  title?: string;
  isChanging: boolean;
  isReady: boolean;
  isBusy: boolean;
  /** Text and colours that editors try out. */
  design?: object | null;
  onCheckoutPress: () => void;
  testIdButton?: string;
  testIdTitle?: string;
}

/** The bottom bar of the basket and the steps after it: amount and button. */
export function CheckoutBar({
  total,
  note,
  title,
  isChanging,
  isReady,
  isBusy,
  design,
  onCheckoutPress,
  testIdButton = 'btnProceedToCheckoutButton',
  testIdTitle = 'ttlProceedToCheckoutButton',
}: Props) {
  const { t } = useTranslation();
  return (
    <AmountBar
      amount={total}
      note={note}
      isChanging={isChanging}
      title={title ?? t('checkOut:proceedToCheckout')}
      design={design}
      disabled={!isReady}
      isBusy={isBusy}
      onPress={onCheckoutPress}
      testID="checkoutBar"
      testIdAmount="txtPrice"
      testIdButton={testIdButton}
      testIdTitle={testIdTitle}
    />
  );
}
