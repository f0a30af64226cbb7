/*
 * Holds the Apple Pay settings that differ by country, and flattens the payment sheet's nested
 * answer into the flat snake_case fields that the checkout takes. The merchant and capabilities
 * are constants, while the card networks are worked out at each call from ConfigHelper. The mapper
 * keeps no state and does not check what it maps: a field that is missing becomes an empty string.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';

/** Of the build: the host app is signed with them. */
const MERCHANT = 'merchant.com.varnelgroup';

const NETWORKS = ['visa', 'masterCard', 'amex'];
/**
 * By lower-case country code; these networks come before the common ones in the list.
 */
const OWN_NETWORKS: Partial<Record<string, string[]>> = { sa: ['mada'] };

export const applePay = {
  applePayMerchantIdentifier: MERCHANT,
  applePayMerchantIdentifierKuwait: `${MERCHANT}.knet`,
  /** Carts that the second gateway charges have a merchant of their own. */
  getApplePayMerchantIdentifier: (isSecondGateway = false): string =>
    isSecondGateway ? `${MERCHANT}.cko` : MERCHANT,
  applePayMerchantCapability: ['supports3DS', 'supportsCredit', 'supportsDebit'],
  applePaySupportedNetworks: (): string[] => {
    // A country without an entry adds nothing. For "sa" with Amex switched off the result is mada,
    // visa, masterCard.
    const own = OWN_NETWORKS[ConfigHelper.getCountryCode()] ?? [];
    const isAmexTaken = ConfigHelper.isAmexEnabled();
    return [...own, ...NETWORKS.filter((network) => isAmexTaken || network !== 'amex')];
  },
  // The currency is looked up by the code exactly as it was passed, and only the returned country
  // is in upper case. An unknown country gets an empty currency instead of an exception.
  applePayVariablesForCountryCode: (country: string) => ({
    applePayCountry: country.toUpperCase(),
    applePayCurrency: COUNTRY_FACTS[country as CountryCode]?.currency ?? '',
  }),
};

export interface ApplePayAnswer {
  applePayPaymentInfo?: {
    token?: {
      paymentData?: {
        data?: string;
        signature?: string;
        version?: string;
        header?: { ephemeralPublicKey?: string; publicKeyHash?: string; transactionId?: string };
      };
      paymentMethod?: { displayName?: string; network?: string; type?: string };
    };
  };
}

/** What the phone's payment sheet answers, as the checkout takes it. */
export function mapApplePayResponseForBLC(answer: ApplePayAnswer | null | undefined) {
  // A null answer or one without a token ends here as two empty objects, so the reads below need
  // no checks.
  const { paymentData = {}, paymentMethod = {} } = answer?.applePayPaymentInfo?.token ?? {};
  const { header = {} } = paymentData;
  return {
    data: paymentData.data ?? '',
    display_name: paymentMethod.displayName ?? '',
    ephemeral_public_key: header.ephemeralPublicKey ?? '',
    network: paymentMethod.network ?? '',
    public_key_hash: header.publicKeyHash ?? '',
    signature: paymentData.signature ?? '',
    transaction_id: header.transactionId ?? '',
    type: paymentMethod.type ?? '',
    version: paymentData.version ?? '',
  };
}
