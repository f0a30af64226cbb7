export interface ApplePayRequest {
  paymentSummaryItems: { label: string; amount: string }[];
  merchantIdentifier: string;
  merchantCapabilities: string[];
  countryCode: string;
  currencyCode: string;
  supportedNetworks: string[];
}

/** The messages of its failures carry a number: 617 for a sheet that was closed, 618 when it cannot be used. */
export interface ApplePayAnswer {
  applePayPaymentInfo: object;
}
