type Json = Record<string, unknown>;

/** A card that the customer service keeps. */
export interface PaymentAccount {
  id?: string;
  type?: string;
  version?: number;
  defaultForOwner?: boolean;
  owningUserId?: string;
  gatewayType?: string;
  billingAddress?: Json;
  paymentGatewayProperties?: Json;
  displayAttributes?: {
    card_holder_name?: string;
    maskedAccountNumber?: string;
    expMonth?: number | string;
    expYear?: number | string;
    toviUserId?: string;
  };
}

const asCard = ({ displayAttributes = {}, ...account }: PaymentAccount): Json => {
  const { card_holder_name, maskedAccountNumber = '', expMonth, expYear, toviUserId } = displayAttributes;
  return {
    id: account.id ?? '',
    accountHolderName: card_holder_name ?? '',
    customerId: account.owningUserId ?? '',
    billingAddress: account.billingAddress && { ...account.billingAddress },
    cardNumber: maskedAccountNumber,
    cardBinNumber: /^\d+/.exec(maskedAccountNumber)?.[0] ?? '',
    cardType: account.type ?? '',
    expiryMonth: String(expMonth ?? ''),
    expiryYear: String(expYear ?? ''),
    saved: true,
    debitCard: false,
    defaultFastPayFlag: false,
    defaultPayment: false,
    defaultForOwner: account.defaultForOwner ?? false,
    version: account.version,
    toviUserId: toviUserId ?? '',
    paymentGatewayProperties: account.paymentGatewayProperties ?? {},
    gatewayType: account.gatewayType,
  };
};

export const CustomerUtils = {
  /** Converts a page of saved cards to the app's form. */
  convertBLCardToSavedCard: (page?: { content?: PaymentAccount[] } | null): Json[] =>
    (page?.content ?? []).map(asCard),
};
