import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { ApplePay } from '@/platform/ApplePay';
import type { ApplePayAnswer } from '@/platform/ApplePayTypes';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { plainAmount } from '@/utils/money';
import type { Checkout } from '../checkout/Checkout';
import { paymentEvents } from '../paymentEvents';

/** Numbers in the sheet's error messages. */
const CLOSED_BY_SHOPPER = '617';
const UNUSABLE = '618';

/** The merchant id that the host app is signed with. */
const MERCHANT = 'merchant.com.varnelgroup';

function getMerchantId(isSecondGateway = false): string {
  if (!isHybris) return isSecondGateway ? `${MERCHANT}.cko` : MERCHANT;
  const isKnet = ConfigHelper.getCountryCode() === 'kw' && ConfigHelper.isApplePayViaKnetEnabled();
  return isKnet ? `${MERCHANT}.knet` : MERCHANT;
}

const getApplePayNetworks = (): string[] => [
  ...(ConfigHelper.getCountryCode() === 'sa' ? ['mada'] : []),
  'visa',
  'masterCard',
  ...(ConfigHelper.isAmexEnabled() ? ['amex'] : []),
];

/** Resolves with nothing when the shopper closed the sheet, or was told that it can't be used. */
export async function openApplePay({
  rows,
  total,
  isSecondGateway,
}: Checkout): Promise<ApplePayAnswer | undefined> {
  const country = ConfigHelper.getCountryCode() as CountryCode;
  if (isHybris) paymentEvents.applePayPressed();
  try {
    return await ApplePay.pay({
      paymentSummaryItems: [
        // The sheet takes amounts only; a code for free delivery has none.
        ...rows
          .filter(({ amount }) => amount !== undefined)
          .map(({ title, amount }) => ({ label: title, amount: plainAmount(amount) })),
        { label: I18nService.t('checkOut:total'), amount: plainAmount(total) },
      ],
      merchantIdentifier: getMerchantId(isSecondGateway),
      merchantCapabilities: ['supports3DS', 'supportsCredit', 'supportsDebit'],
      countryCode: country.toUpperCase(),
      currencyCode: COUNTRY_FACTS[country].currency,
      supportedNetworks: getApplePayNetworks(),
    });
  } catch (error) {
    const message = messageOf(error);
    if (message.includes(CLOSED_BY_SHOPPER)) return undefined;
    const text = message.includes(UNUSABLE) ? I18nService.t('ovantiPayWallet:genericError') : message;
    AlertHelper.showAlert('', text);
    return undefined;
  }
}
