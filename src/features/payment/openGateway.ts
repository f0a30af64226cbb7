import { AlertHelper } from '@/components/notice/AlertHelper';
import { paymentModes, wayOf } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { OrderOutcome } from './orderOutcome';
import type { GatewayParams, PaymentParams } from './PaymentParams';

interface Way {
  navigation: AppNavigation;
  mode: string;
  params: Partial<PaymentParams>;
  /** The bank's page has closed, with what it told. */
  comeBack: (told?: Parameters<GatewayParams['onCallBack']>[0]) => void;
}

/** The bank's or the instalment provider's own page goes on with the payment. */
export function openGateway({ url, html }: OrderOutcome, { navigation, mode, params, comeBack }: Way): void {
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
