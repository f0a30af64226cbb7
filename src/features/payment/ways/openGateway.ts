import { AlertHelper } from '@/components/notice/AlertHelper';
import { wayCodes, wayOf } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { OrderOutcome } from '../order/orderOutcome';
import type { GatewayParams } from '../PaymentParams';

interface Options {
  navigation: AppNavigation;
  wayCode: string;
  /** Called with the answer of the bank's page, which has closed. */
  onClose: GatewayParams['onCallBack'];
}

/** Continues the payment on the page of the bank or instalment provider. */
export function openGateway({ url, html }: OrderOutcome, { navigation, wayCode, onClose }: Options): void {
  if (!url && !html) {
    AlertHelper.showAlert('', I18nService.t('checkOut:no3dSecureUrl'));
    onClose();
    return;
  }
  navigation.navigate('paymentGateway', {
    data: { url, html },
    isNAPS: wayCode === wayCodes.NAPS,
    isTabby: wayOf(wayCode)?.provider === 'tabby',
    onCallBack: onClose,
  } satisfies GatewayParams);
}
