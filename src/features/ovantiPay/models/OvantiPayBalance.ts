import { any, flag, list, model, number, one, text, values } from '@/models/model';
import { Price } from '@/models/Price';

/** A brand where a credit can be spent. */
class CashbackSites extends model('CashbackSites', { conceptCode: text() }) {}

/** Credit that will expire. */
export class ExpiringIndividualTransaction extends model('ExpiringIndividualTransaction', {
  amount: number(),
  expirationDate: text(),
  cashback: flag(),
  sites: list(() => CashbackSites),
}) {}

class OvantiPayExpiringTransaction extends model('OvantiPayExpiringTransaction', {
  references: list(() => ExpiringIndividualTransaction),
}) {}

/** Cashback that not every brand takes. */
class Cashback extends model('Cashback', {
  cashbackBalance: number(),
  sites: list(() => CashbackSites),
  cashbackReferences: list(() => ExpiringIndividualTransaction),
}) {}

/** Credit for a single brand, as Broadleaf sends it. */
class BrandCreditDetails extends model('BrandCreditDetails', {
  conceptName: text(),
  totalAmount: number(),
  /** One for each part of the credit, in any form. */
  references: values(),
}) {}

/** Credit that only certain brands take. */
export interface BrandCredit {
  /** Codes of the brands. */
  brands: string[];
  amount: number;
  /** Number of parts. */
  count: number;
  /** The parts with their last days, which only Hybris tells. */
  parts: ExpiringIndividualTransaction[];
}

/** The wallet's balance, and the part that will expire. */
export class OvantiPayBalance extends model('OvantiPayBalance', {
  walletExpiryDetails: list(() => OvantiPayExpiringTransaction),
  refundCredit: one(() => Price),
  totalCredit: one(() => Price),
  totalExpiryAmount: one(() => Price),
  /** Undefined when the answer lacks it. */
  isOvantiPay: flag().orNothing(),
  /** Hybris sends these credits as `cashback`. */
  brandCreditsDetails: list(() => BrandCreditDetails),
  cashback: list(() => Cashback),
  /** Amount of the voucher that was just added. */
  dcnIssuedAmount: one(() => Price).orNothing(),
}) {
  get walletBalance(): number {
    return this.totalCredit.value;
  }
  get brandCredits(): BrandCredit[] {
    return [
      ...this.brandCreditsDetails.map(({ conceptName, totalAmount, references }) => ({
        brands: [conceptName],
        amount: totalAmount,
        count: references.length || 1,
        parts: [],
      })),
      ...this.cashback
        .filter(({ sites }) => sites.length > 0)
        .map(({ sites, cashbackBalance, cashbackReferences }) => ({
          brands: sites.map(({ conceptCode }) => conceptCode),
          amount: cashbackBalance,
          count: cashbackReferences.length || 1,
          parts: cashbackReferences,
        })),
    ].filter(({ amount }) => amount > 0);
  }
}

class PendingCashbackTransaction extends model('PendingCashbackTransaction', {
  amount: one(() => Price),
  concept: any<{ code?: string } | undefined>(),
  expectedCreditDate: text(),
  orderNumber: text(),
}) {}

/** Cashback that is earned but not paid yet. */
export class PendingCashback extends model('PendingCashback', {
  totalPendingCashback: number(),
  pendingTransactions: list(() => PendingCashbackTransaction).key('ovantiPayPendingWalletCashback'),
}) {}
