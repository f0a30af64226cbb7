import { ConfigHelper } from '@/config/ConfigHelper';
import { shopPage } from '@/config/presets/services';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { type ImageName, imageNamed } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';

/** The back end's codes of the ways to pay, which it calls modes. They are compared exactly. */
export const wayCodes = {
  DEBIT_CARD: 'DEBIT_CARD',
  CREDIT_CARD: 'CREDIT_CARD',
  APPLEPAY: 'APPLEPAY',
  NET_BANKING: 'NET_BANKING',
  WALLET: 'WALLET',
  SADAD: 'SADAD',
  KNET: 'KNET',
  EMI: 'EMI',
  PAYPAL: 'PAYPAL',
  COD: isHybris ? 'COD_PAYMENT_MODE' : 'COD',
  TABBY: 'TABBY',
  TABBY_INSTALLMENT: 'TABBY_INSTALLMENTS',
  TAMARA_INSTALLMENTS: 'TAMARA_INSTALLMENTS',
  BENEFIT: 'BENEFIT',
  NAPS: 'NAPS',
  OMANNET: 'OMANNET',
  /** Nothing is left to pay. */
  ZERO_COST: 'ZERO_COST',
  STORE_CREDIT: 'STORE_CREDIT',
  GIFT_CARD: 'GIFT_CARD',
  LOYALTY_PAYMENT: 'LOYALTY_PAYMENT',
  VOUCHER: 'VOUCHER',
  MY_CREDIT: 'MY_CREDIT',
  DCN_VOUCHER: 'DCN_VOUCHER',
} as const;

const M = wayCodes;

export type WayCode = (typeof wayCodes)[keyof typeof wayCodes];

/** A single name, or one for each language. */
type PictureName = ImageName | readonly [en: ImageName, ar: ImageName];

export type Provider = 'tabby' | 'tamara';

interface WayToPay {
  /**
   * "page": the payment goes on at a bank or another service. "own" is money that the shopper has here: it lowers the
   * total, and is no way to pay the rest.
   */
  kind: 'card' | 'page' | 'instalments' | 'phone' | 'cash' | 'own';
  picture?: PictureName;
  name?: TextKey;
  /** Text below the name while the way to pay is selected. */
  line?: TextKey;
  /** Destination of refunds. */
  refundTo?: TextKey;
  /** The name in reports, where it differs from the code. */
  reportedAs?: string;
  /** The provider of instalments, as carts call it. */
  provider?: Provider;
  /** Products and baskets show the price of one payment. */
  isAdvertised?: true;
}

const tabby: WayToPay = {
  kind: 'instalments',
  provider: 'tabby',
  picture: isHybris ? ['tabby', 'tabbyAR'] : 'tabby',
  refundTo: 'orderReturnRefund:toYourTabbyAccount',
};

const cash: WayToPay = {
  kind: 'cash',
  picture: 'paymentModeCOD',
  name: 'fodel:cashOnDelivery',
  reportedAs: 'COD',
};

/** All that the app knows of a way to pay. Lists of ways are filters over this table. */
const waysToPay: Partial<Record<WayCode, WayToPay>> = {
  [M.CREDIT_CARD]: {
    kind: 'card',
    picture: 'cardCommon',
    name: 'checkOut:creditCard',
    refundTo: 'orderReturnRefund:creditCard',
    reportedAs: 'prepaid_crdc',
  },
  [M.DEBIT_CARD]: {
    kind: 'card',
    picture: 'cardCommon',
    name: 'common:debitCard',
    refundTo: 'orderReturnRefund:debitCard',
    reportedAs: 'prepaid_crdc',
  },
  [M.EMI]: {
    kind: 'page',
    picture: 'EMI',
    name: 'checkOut:payInEasyInstallments',
    refundTo: 'orderReturnRefund:creditCard',
  },
  [M.APPLEPAY]: {
    kind: 'phone',
    picture: 'applePay',
    name: 'checkOut:applePay',
    refundTo: 'orderReturnRefund:toYourCard',
    reportedAs: 'apple_pay',
  },
  [M.NET_BANKING]: {
    kind: 'page',
    picture: 'netBanking',
    name: 'checkOut:netBanking',
    line: 'checkOut:payWithYourBankAccount',
    refundTo: 'orderReturnRefund:bankAccount',
  },
  [M.WALLET]: {
    kind: 'page',
    picture: 'WALLET',
    line: 'checkOut:payByWallet',
    refundTo: 'orderReturnRefund:wallet',
  },
  [M.SADAD]: {
    kind: 'page',
    picture: 'sadad',
    name: 'checkOut:sadad',
    line: 'checkOut:payWithSADADAccount',
    refundTo: 'orderReturnRefund:toYourSadadWallet',
  },
  [M.KNET]: {
    kind: 'page',
    picture: 'KNET',
    name: 'checkOut:knet',
    line: 'checkOut:useYourKnetAccount',
    refundTo: 'orderReturnRefund:KNET',
    reportedAs: 'prepaid_crdc',
  },
  [M.BENEFIT]: {
    kind: 'page',
    picture: 'benefitLogo',
    name: 'checkOut:benefit',
    line: 'checkOut:payWithBenefit',
    refundTo: 'orderReturnRefund:BENEFIT',
    reportedAs: 'prepaid_crdc',
  },
  [M.NAPS]: {
    kind: 'page',
    picture: 'napsLogo',
    name: 'checkOut:naps',
    line: 'checkOut:payWithNaps',
    refundTo: isHybris ? 'orderReturnRefund:NAPS' : undefined,
    reportedAs: 'prepaid_crdc',
  },
  [M.OMANNET]: {
    kind: 'page',
    picture: 'omanNetLogo',
    name: 'checkOut:OmanNet',
    line: 'checkOut:payWithOmanNet',
    refundTo: isHybris ? 'orderReturnRefund:OMAN_NET' : undefined,
  },
  [M.PAYPAL]: {
    kind: 'page',
    picture: 'paypal',
    name: 'checkOut:paypal',
    line: 'checkOut:processedInUSD',
    refundTo: 'orderReturnRefund:toYourPayPalAccount',
    reportedAs: 'paypal',
  },
  [M.TAMARA_INSTALLMENTS]: {
    kind: 'instalments',
    provider: 'tamara',
    isAdvertised: true,
    picture: isHybris ? ['tamara', 'tamaraAR'] : ['tamaraRevamp', 'tamaraRevampAR'],
    name: isHybris ? 'checkOut:payWithTamaraInstallmentTitle' : 'checkOut:tamaraTitle',
    line: isHybris ? 'checkOut:payWithTamaraInstallmentDescription' : 'checkOut:tamaraSubtitle',
    refundTo: 'orderReturnRefund:toYourTamaraAccount',
    reportedAs: 'tamara_installments',
  },
  [M.TABBY]: {
    ...tabby,
    name: 'checkOut:payWithTabbyTitle',
    line: isHybris ? 'checkOut:payWithTabbyDescription' : 'checkOut:payWithTabby',
    reportedAs: 'tabby',
  },
  [M.TABBY_INSTALLMENT]: {
    ...tabby,
    isAdvertised: true,
    name: 'checkOut:payWithTabbyInstallmentTitle',
    line: isHybris ? 'checkOut:payWithTabbyInstallmentDescription' : 'checkOut:payWithTabbyInstallment',
    reportedAs: 'tabby_installments',
  },
  // Orders may have either code in both roots.
  COD: cash,
  COD_PAYMENT_MODE: cash,
  [M.STORE_CREDIT]: { kind: 'own', picture: 'myCredit' },
  [M.GIFT_CARD]: { kind: 'own', picture: 'giftCardLogo', reportedAs: 'prepaid_giftcard' },
  [M.LOYALTY_PAYMENT]: { kind: 'own', reportedAs: 'ovanti_points' },
  [M.VOUCHER]: { kind: 'own', reportedAs: 'coupon_code' },
  [M.MY_CREDIT]: { kind: 'own', refundTo: 'orderReturnRefund:toMyCredit', reportedAs: 'wallet' },
};

export const wayOf = (code = ''): WayToPay | undefined => waysToPay[code as WayCode];

export const advertisedInstalments = (Object.keys(waysToPay) as WayCode[]).flatMap((code) => {
  const { provider, isAdvertised } = waysToPay[code]!;
  return provider && isAdvertised ? [{ code, provider }] : [];
});

/** True for a provider of instalments that the shop has switched off. */
export const isProviderOff = (provider?: Provider): boolean =>
  provider === 'tabby' && !ConfigHelper.isTabbyInstallmentEnabled();

export const isCashWay = (code?: string): boolean => wayOf(code)?.kind === 'cash';

export const isCardWay = (code: string): boolean => wayOf(code)?.kind === 'card';

/** True for a card that pays at once, or month by month. */
export const isPaidByCard = (code: string): boolean => isCardWay(code) || code === M.EMI;

/** True for a way that pays nothing before another company's page has opened. */
export const isPaidOnPage = (code: string): boolean =>
  !isPaidByCard(code) && ['page', 'instalments'].includes(wayOf(code)?.kind ?? '');

/** Number of payments where the provider names none. */
const USUAL_PAYMENTS = 4;

/** A way to pay in the shopper's language; empty where it has no name. */
export function wayName(code: string, payments?: number): string {
  const name = wayOf(code)?.name;
  return name ? I18nService.t(name, { emiCount: payments || USUAL_PAYMENTS }) : '';
}

/** Text of a selected way to pay. */
export function wayLine(code: string, payments?: number): string {
  const isIndianPayPal = code === M.PAYPAL && ConfigHelper.getCountryCode() === 'in';
  const line = isIndianPayPal ? 'checkOut:payNowWithPaypalAccount' : wayOf(code)?.line;
  return line ? I18nService.t(line, { emiCount: payments || USUAL_PAYMENTS }) : '';
}

/** Name of the way that paid, for refunds that go back there; empty where it has none. */
export function refundLabel(code = ''): TextKey | '' {
  // In the Gulf credit and debit cards share a name.
  if (isPaidByCard(code) && LocaleService.current().isRegionGCC) return 'orderReturnRefund:toYourCard';
  // Refunds name Tamara without its plan.
  return wayOf(code === 'TAMARA' ? M.TAMARA_INSTALLMENTS : code)?.refundTo ?? '';
}

/** Label for a refund to the way that paid, also where that has no name. */
export const sourceRefundLabel = (code?: string): TextKey => refundLabel(code) || 'checkOut:sourceRefund';

/** Pictures of card networks, wallets and the group's own points. */
const SIGNS: Partial<Record<string, ImageName>> = {
  visa: 'visa',
  mastercard: 'master',
  master: 'master',
  rupay: 'rupay',
  amex: 'amex',
  mada: 'mada',
  oman_net: 'omanNetLogo',
  paytm: 'paytm',
  mobikwik: 'mobiKwik',
  jiomoney: 'JIO',
  ovanti: 'ovantiIcon',
  rewards: 'varnelRewardsIcon',
};

/** Picture of a way to pay, a card's network or a wallet, for a code in any case. */
export function paymentPicture(code = ''): Picture | { uri: string } | undefined {
  const isOfGulf = LocaleService.current().isRegionGCC;
  const sign = code === 'ovanti' && !isOfGulf ? 'rewards' : code.toLowerCase();
  const remoteLogo = sign === 'visa' && ConfigHelper.getPaymentLogo('visa');
  if (remoteLogo) return { uri: remoteLogo };
  const name = wayOf(code.toUpperCase())?.picture ?? SIGNS[sign];
  return name ? imageNamed(typeof name === 'string' ? name : name[I18nService.isRTL ? 1 : 0]) : undefined;
}

/** Address of the provider's page about instalments for an amount; nothing for other ways to pay. */
export function instalmentsPage(code: string, amount: number, payments?: number) {
  const provider = wayOf(code)?.provider;
  if (!provider) return undefined;
  const url =
    provider === 'tamara'
      ? ConfigHelper.getTamaraWidgetLink(String(amount))
      : shopPage(ConfigHelper.getCountryCode(), '/instalments')[ConfigHelper.getLanguage()];
  return { title: wayName(code, payments), url };
}
