/*
 * Lists the codes of the ways to pay and, in a second table, how each one is shown and reported.
 * The text helpers search modeLooks from the top and take the first row that fits, so a code needs
 * one row and no more. Titles, descriptions and report names are found by the exact code, but
 * pictures without regard to case. The root is read once, when the module loads, and settles both
 * the code for cash on delivery and the values that own picks.
 */
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';

/** Ways to pay by the codes that the back end knows them by. They are compared as they stand. */
export const paymentModes = {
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
  TAMARA: 'TAMARA',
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
  TABBYOMS: 'TABBYOMS',
  MADA: 'MADA',
  DCN_VOUCHER: 'DCN_VOUCHER',
} as const;

/**
 * Each part is optional, and a missing one has its own fallback in the text helpers: no picture,
 * an empty description or subtitle, the code itself as the report name. A mode can also have no
 * row at all. MADA has none in its upper-case form, so its title falls back, yet its picture is
 * found through the lower-case "mada" row.
 */
export interface ModeLook {
  /** The name of its picture; the second one in Arabic. */
  image?: string | readonly [en: string, ar: string];
  /**
   * Translated with emiCount, so the text may name the number of instalments. Where it is
   * undefined, as for CREDIT_CARD at Hybris, the shopper gets an empty title there, while the
   * other root shows the bare code.
   */
  title?: TextKey;
  /**
   * Also translated with emiCount. PayPal in India does not reach this value, because
   * getPaymentModeDescription answers with another text before it looks here.
   */
  description?: TextKey;
  /**
   * Translated without emiCount, unlike the title and the description, so a text put here can't
   * show the number of instalments.
   */
  subtitle?: TextKey;
  /** Its name in reports, where that is not the code. */
  reportedAs?: string;
}

/** What differs between the roots: the first value is for the one, the second for the other. */
const own = <Hybris, Broadleaf>(hybris: Hybris, broadleaf: Broadleaf): Hybris | Broadleaf =>
  isHybris ? hybris : broadleaf;

/**
 * Rows take their codes from here and not as literals, so the COD row follows the root:
 * COD_PAYMENT_MODE in one, COD in the other.
 */
const M = paymentModes;

/** In this order codes are looked for. */
export const modeLooks: [code: string, look: ModeLook][] = [
  [M.DEBIT_CARD, { image: own('cardCommon', 'myCredit'), reportedAs: 'prepaid_crdc' }],
  [
    M.CREDIT_CARD,
    { image: 'cardCommon', title: own(undefined, 'checkOut:creditCard'), reportedAs: 'prepaid_crdc' },
  ],
  [M.APPLEPAY, { image: 'applePay', title: own(undefined, 'checkOut:applePay'), reportedAs: 'apple_pay' }],
  [M.NET_BANKING, { image: 'netBanking', description: 'checkOut:payWithYourBankAccount' }],
  [M.WALLET, { image: 'WALLET', description: 'checkOut:payByWallet' }],
  [M.SADAD, { image: 'sadad', description: 'checkOut:payWithSADADAccount' }],
  [
    M.KNET,
    {
      image: 'KNET',
      title: 'checkOut:knet',
      description: 'checkOut:useYourKnetAccount',
      reportedAs: 'prepaid_crdc',
    },
  ],
  [M.EMI, { image: 'EMI', description: 'checkOut:payInEasyInstallments' }],
  [
    M.PAYPAL,
    {
      image: 'paypal',
      title: own(undefined, 'checkOut:paypal'),
      description: 'checkOut:processedInUSD',
      reportedAs: 'paypal',
    },
  ],
  [M.COD, { image: 'paymentModeCOD', title: own(undefined, 'fodel:cashOnDelivery'), reportedAs: 'COD' }],
  [
    M.TABBY,
    {
      image: own(['tabby', 'tabbyAR'] as const, 'tabby'),
      title: 'checkOut:payWithTabbyTitle',
      description: 'checkOut:payWithTabby',
      subtitle: 'checkOut:payWithTabbyDescription',
      reportedAs: 'tabby',
    },
  ],
  [
    M.TABBY_INSTALLMENT,
    {
      image: own(['tabby', 'tabbyAR'] as const, 'tabby'),
      title: 'checkOut:payWithTabbyInstallmentTitle',
      description: own(
        'checkOut:payWithTabbyInstallment',
        'checkOut:payWithTabbyInstallmentDescriptionUnselected',
      ),
      subtitle: 'checkOut:payWithTabbyInstallmentDescription',
      reportedAs: 'tabby_installments',
    },
  ],
  [
    M.TAMARA_INSTALLMENTS,
    {
      image: own(['tamara', 'tamaraAR'] as const, ['tamaraRevamp', 'tamaraRevampAR'] as const),
      title: own('checkOut:payWithTamaraInstallmentTitle', 'checkOut:tamaraTitle'),
      description: own('checkOut:payWithTamaraInstallmentDescription', 'checkOut:tamaraSubtitle'),
      subtitle: 'checkOut:payWithTamaraInstallmentDescription',
      reportedAs: 'tamara_installments',
    },
  ],
  [
    M.BENEFIT,
    {
      image: 'benefitLogo',
      title: 'checkOut:benefit',
      description: 'checkOut:payWithBenefit',
      reportedAs: 'prepaid_crdc',
    },
  ],
  [
    M.NAPS,
    {
      image: 'napsLogo',
      title: own('checkOut:naps', 'checkOut:NAPS'),
      description: 'checkOut:payWithNaps',
      reportedAs: 'prepaid_crdc',
    },
  ],
  [M.OMANNET, { image: 'omanNetLogo', title: 'checkOut:OmanNet', description: 'checkOut:payWithOmanNet' }],
  ...own<[string, ModeLook][], [string, ModeLook][]>(
    [],
    [
      [M.STORE_CREDIT, { image: 'myCredit' }],
      [M.GIFT_CARD, { reportedAs: 'prepaid_giftcard' }],
      [M.LOYALTY_PAYMENT, { reportedAs: 'ovanti_points' }],
      [M.VOUCHER, { reportedAs: 'coupon_code' }],
      [M.MY_CREDIT, { reportedAs: 'wallet' }],
    ],
  ),
  // Cards, wallets and the points of the house stand in the same places.
  ['visa', { image: 'visa' }],
  ['mastercard', { image: 'master' }],
  ['master', { image: 'master' }],
  ['rupay', { image: 'rupay' }],
  ['amex', { image: 'amex' }],
  ['mada', { image: 'mada' }],
  ['OMAN_NET', { image: 'omanNetLogo' }],
  ['paytm', { image: 'paytm' }],
  ['mobikwik', { image: 'mobiKwik' }],
  ['jiomoney', { image: 'JIO' }],
  ['ovanti', { image: 'ovantiIcon' }],
  ['rewards', { image: 'varnelRewardsIcon' }],
];

/**
 * Typed as plain strings so that includes accepts whatever code comes in; the literal types of M
 * would refuse it.
 */
const CARD_MODES: readonly string[] = [M.CREDIT_CARD, M.DEBIT_CARD];

/**
 * Compares the exact code, so "credit_card" is not a card mode. KNET, BENEFIT and NAPS aren't
 * either, although reports give them the same name as the cards.
 */
export const isCardMode = (code: string): boolean => CARD_MODES.includes(code);
