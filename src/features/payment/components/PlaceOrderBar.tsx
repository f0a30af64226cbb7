import { AmountBar } from '@/components/toolbar/AmountBar';
import { paymentModes } from '@/features/orders/payment/paymentModes';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';

interface Props {
  total: number;
  mode: string;
  /** Other amounts are on their way: nothing is paid before they are here. */
  isChanging: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/** The foot of the step: what is left to pay, and the press that pays it. */
export function PlaceOrderBar({ total, mode, isChanging, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const isLeft = total > 0;
  const isByPhone = isLeft && mode === paymentModes.APPLEPAY;
  const isLater = !isLeft || mode === paymentModes.COD;
  const title = isByPhone
    ? t('checkOut:applePay')
    : t(isLater ? 'checkOut:PlaceYourOrder' : 'checkOut:payNow');
  return (
    <AmountBar
      amount={total}
      label={t('checkOut:orderTotal')}
      isChanging={isChanging}
      title={title}
      icon={isLater || isByPhone ? undefined : 'secure-lock'}
      iconSize={18}
      image={isByPhone ? Images.appleButtonIcon : undefined}
      disabled={isChanging}
      isBusy={isBusy}
      onPress={onPress}
      testID="placeOrderBar"
      testIdAmount="txtAmountToPay"
      testIdButton={isByPhone ? 'btnApplePay' : 'btnPlaceYourOrder'}
      testIdTitle="txtPlaceYourOrderText"
    />
  );
}
