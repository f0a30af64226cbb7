import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PaymentUtils } from '@/features/orders/PaymentUtils';
import { I18nService } from '@/i18n/I18nService';
import { ApplePay } from '@/platform/ApplePay';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { plainAmount, readAmount } from '@/utils/money';
import type { Checkout } from './Checkout';
import { paymentEvents } from './paymentEvents';

function merchant(isSecondGateway?: boolean): string {
  const country = ConfigHelper.getCountryCode();
  if (!isHybris) return PaymentUtils.getApplePayMerchantIdentifier(isSecondGateway);
  return country === 'kw' && ConfigHelper.isApplePayViaKnetEnabled()
    ? PaymentUtils.applePayMerchantIdentifierKuwait
    : PaymentUtils.applePayMerchantIdentifier;
}

/** Opens the phone's payment sheet; nothing when the shopper closed it, or was told that it cannot be used. */
export async function payByPhone({ rows, total, isSecondGateway }: Checkout): Promise<object | undefined> {
  const { applePayCountry, applePayCurrency } = PaymentUtils.applePayVariablesForCountryCode(
    ConfigHelper.getCountryCode(),
  );
  if (isHybris) paymentEvents.payByPhonePressed();
  try {
    return await ApplePay.pay({
      paymentSummaryItems: [
        // The sheet takes amounts only; a code for free delivery has none.
        ...rows
          .filter(({ value }) => readAmount(value) !== undefined)
          .map(({ title, value }) => ({ label: title, amount: plainAmount(value) })),
        { label: I18nService.t('checkOut:total'), amount: plainAmount(total) },
      ],
      merchantIdentifier: merchant(isSecondGateway),
      merchantCapabilities: PaymentUtils.applePayMerchantCapability,
      countryCode: applePayCountry,
      currencyCode: applePayCurrency,
      supportedNetworks: PaymentUtils.applePaySupportedNetworks(),
    });
  } catch (error) {
    const message = messageOf(error);
    // Who closes the sheet knows it.
    if (message.includes('617')) return undefined;
    const text = message.includes('618') ? I18nService.t('ovantiPayWallet:genericError') : message;
    AlertHelper.showAlert('', text);
    return undefined;
  }
}
