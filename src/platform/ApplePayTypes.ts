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
  applePayPaymentInfo: {
    token: {
      /** The token's JSON, parsed. */
      paymentData: {
        data: string;
        signature: string;
        version: string;
        header: { ephemeralPublicKey: string; publicKeyHash: string; transactionId: string };
      };
      /** The type as a word, such as "credit". */
      paymentMethod: { displayName: string; network: string; type: string };
    };
  };
}
