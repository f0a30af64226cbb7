import { AmountBar } from '@/components/toolbar/AmountBar';
import { useTranslation } from '@/i18n/useTranslation';
import type { MonetateMetadata } from '@/models/MonetateMetadata';

interface Props {
  total: number;
  /** A note on charges that may still be added. */
  note?: string;
  title?: string;
  isChanging: boolean;
  isReady: boolean;
  isBusy: boolean;
  /** Text and colours that editors try out. */
  look?: MonetateMetadata | null;
  onCheckoutPress: () => void;
}

/** The bottom bar of the basket and the steps after it: amount and button. */
export function CheckoutBar({
  total,
  note,
  title,
  isChanging,
  isReady,
  isBusy,
  look,
  onCheckoutPress,
}: Props) {
  const { t } = useTranslation();
  return (
    <AmountBar
      amount={total}
      label={t('checkOut:total')}
      note={note}
      isChanging={isChanging}
      title={look?.getDisplayText || (title ?? t('checkOut:proceedToCheckout'))}
      containerStyle={Boolean(look?.backgroundColor) && { backgroundColor: look!.backgroundColor }}
      titleStyle={look && { ...(look.color && { color: look.color }), fontSize: look.font || 16 }}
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
