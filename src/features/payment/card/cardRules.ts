import { z } from 'zod';
import { ConfigHelper } from '@/config/ConfigHelper';
import { wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { cardNumber } from '@/utils/cardNumber';
import type { Checkout, PayingCard } from '../checkout/Checkout';

export interface CardValues {
  cardHolderName: string;
  cardNumber: string;
  expiryDate: string;
  cvv: string;
  /** Credit or debit, where gateways tell them apart. */
  cardType: string;
  /** Bank of instalments that were chosen before the card. */
  bank: string;
  emiPlan: string;
  saveForLater: boolean;
}

/** Other countries' gateways find out the kind of card themselves. */
export const needsCreditOrDebit = (): boolean => ['in', 'eg'].includes(ConfigHelper.getCountryCode());

type LocalScheme = [wayCode: string, useSchemeText: TextKey, noSchemeText: TextKey];

/** Debit cards of a country's own scheme are paid on the scheme's page, which is a way to pay of its own. */
const LOCAL_SCHEMES: Partial<Record<string, LocalScheme>> = {
  om: [wayCodes.OMANNET, 'checkOut:isBlockedOmanBin', 'checkOut:omannetDisabledError'],
  qa: [wayCodes.NAPS, 'checkOut:isBlockedNapsBin', 'checkOut:napsDisabledError'],
  bh: [wayCodes.BENEFIT, 'checkOut:isBlockedBenefitBin', 'checkOut:benefitDisabledError'],
  kw: [wayCodes.KNET, 'checkOut:isKnetBinNumber', 'checkOut:knetDisabledError'],
};

/** The reason why a card can't be used among these ways to pay; empty for all others. */
export function getBlockedCardText(number: string, ways: Checkout['ways']): string {
  const country = ConfigHelper.getCountryCode();
  // Hybris names Kuwait's scheme in all other countries.
  const scheme = LOCAL_SCHEMES[country] ?? (isHybris ? LOCAL_SCHEMES.kw : undefined);
  const digits = cardNumber.digitsOf(number);
  if (!scheme || digits.length < cardNumber.BIN_LENGTH) return '';
  if (country === 'om' && ConfigHelper.isOmanNetCreditCardEnabled()) return '';
  const isBlocked = ConfigHelper.getBlockedBinsList().some((bin) => digits.startsWith(bin));
  const [wayCode, useSchemeText, noSchemeText] = scheme;
  const isOffered = ways.some(({ code }) => code === wayCode);
  return isBlocked ? I18nService.t(isOffered ? useSchemeText : noSchemeText) : '';
}

/** A masked number doesn't always show the network. */
export const getCvvLength = ({ network, number }: PayingCard): number =>
  network.toLowerCase() === 'amex' ? 4 : cardNumber.cvvLengthOf(number);

/** "12/29" and, from autofill, "12/2029". */
export const parseExpiry = (text: string) => {
  const [, month = '', year = ''] = /^(\d{2})\D?(?:20)?(\d{2})$/.exec(text.trim()) ?? [];
  return { month, year };
};

/** Inserts the slash while the shopper types. */
export function formatExpiry(text: string): string {
  const digits = cardNumber.digitsOf(text);
  const paddedDigits = /^[2-9]/.test(digits) ? `0${digits}` : digits;
  return paddedDigits.length > 2 ? `${paddedDigits.slice(0, 2)}/${paddedDigits.slice(2, 6)}` : paddedDigits;
}

/** "2912" for December 2029, as the gateways want it. */
export const formatGatewayExpiry = ({ year, month }: { year: string; month: string }): string =>
  year.slice(-2) + month.padStart(2, '0');

function isValidExpiry(text: string): boolean {
  const { month, year } = parseExpiry(text);
  return Number(month) >= 1 && Number(month) <= 12 && !cardNumber.isExpired(year, month);
}

export const createCardSchema = (ways: Checkout['ways'], isEmi: boolean) => (values: CardValues) => {
  const { t } = I18nService;
  const isValidNumber =
    ConfigHelper.applyLuhnValidation() || !isHybris ? cardNumber.isValid : cardNumber.isComplete;
  const isAccepted = (number: string) => ConfigHelper.isAmexEnabled() || !cardNumber.isAmex(number);
  const blockedText = getBlockedCardText(values.cardNumber, ways);
  return z.object({
    cardHolderName: z
      .string()
      .trim()
      .min(1, t('common:enterTheNameOnCard'))
      .regex(/^[\p{L}\p{M} .'’-]+$/u, t('myAccount:validateFullName')),
    cardNumber: z
      .string()
      .refine(() => blockedText === '', blockedText)
      .refine(
        (number) => isValidNumber(number) && isAccepted(number),
        t(values.cardNumber ? 'common:enterValidCardNumber' : 'common:enterCardNumber'),
      ),
    expiryDate: z.string().refine(isValidExpiry, t('common:enterValidExpiry')),
    cvv: z
      .string()
      .refine((cvv) => cvv.length === cardNumber.cvvLengthOf(values.cardNumber), t('common:enterAValidCvv')),
    cardType: z
      .string()
      .refine((cardType) => cardType !== '' || isEmi || !needsCreditOrDebit(), t('common:cardType')),
    bank: z.string().refine((bank) => bank !== '' || !isEmi, t('common:chooseYourBank')),
    emiPlan: z.string().refine((plan) => plan !== '' || !isEmi, t('common:chooseEmiPlan')),
    saveForLater: z.boolean(),
  });
};
