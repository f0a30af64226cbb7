import { AlertHelper } from '@/components/notice/AlertHelper';
import { paymentModes, wayOf } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { OrderOutcome } from '../order/orderOutcome';
import type { GatewayParams, PaymentParams } from '../PaymentParams';

interface Options {
  navigation: AppNavigation;
  mode: string;
  params: Partial<PaymentParams>;
  /** Called with the answer of the bank's page, which has closed. */
  comeBack: (told?: Parameters<GatewayParams['onCallBack']>[0]) => void;
}

/** Continues the payment on the page of the bank or instalment provider. */
export function openGateway(
  { url, html }: OrderOutcome,
  { navigation, mode, params, comeBack }: Options,
): void {
  if (!url && !html) {
    AlertHelper.showAlert('', I18nService.t('checkOut:no3dSecureUrl'));
    comeBack();
    return;
  }
  const gateway: GatewayParams = {
    data: { url, html },
    isNAPS: mode === paymentModes.NAPS,
    isTabby: wayOf(mode)?.provider === 'tabby',
    isFromBasket: params.isFromBasket ?? false,
    fromGiftCard: params.fromGiftCard ?? false,
    onCallBack: (told) => {
      comeBack(told);
    },
  };
  navigation.navigate('paymentGateway', { ...gateway });
}
