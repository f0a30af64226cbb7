/** States of an order's cashback and of its shopper's membership. Names and codes differ in their endings. */
const OrderDetailCashbackStatus = {
  LoyaltyLinkedCashbackPending: 'LOYALTY_LINKED_CASHBACK_PENDING',
  LoyaltyLinkedCashbackSuccess: 'LOYALTY_LINKED_CASHBACK_SUCCESS',
  LoyaltyLinkedCashbackFailed: 'LOYALTY_LINKED_CASHBACK_FAILURE',
  LoyaltyUnlinkedCashbackPending: 'LOYALTY_UNLINKED_CASHBACK_PENDING',
  LoyaltyUnlinkedCashbackFailed: 'LOYALTY_UNLINKED_CASHBACK_FAILURE',
  LoyaltyUnlinkedCashbackSuccess: 'LOYALTY_UNLINKED_CASHBACK_SUCCESS',
  LoyaltyCreationInProgressCashbackPending: 'LOYALTY_CREATION_PROGRESS_CASHBACK_PENDING',
  LoyaltyCreationInProgressCashbackFailed: 'LOYALTY_CREATION_PROGRESS_CASHBACK_FAILURE',
  LoyaltyCreationInProgressCashbackSuccess: 'LOYALTY_CREATION_PROGRESS_CASHBACK_SUCCESS',
  LoyaltyBlockedCashbackPending: 'LOYALTY_BLOCKED_CASHBACK_PENDING',
  LoyaltyBlockedCashbackSuccess: 'LOYALTY_BLOCKED_CASHBACK_SUCCESS',
  LoyaltyBlockedCashbackFailed: 'LOYALTY_BLOCKED_CASHBACK_FAILURE',
} as const;

export type CashbackState = 'pending' | 'credited' | 'failed';

const ENDS: [end: string, state: CashbackState][] = [
  ['_PENDING', 'pending'],
  ['_SUCCESS', 'credited'],
  ['_FAILURE', 'failed'],
];

/** Returns nothing for unknown codes. */
export function cashbackState(code = ''): CashbackState | undefined {
  const isKnown = (Object.values(OrderDetailCashbackStatus) as string[]).includes(code);
  return isKnown ? ENDS.find(([end]) => code.endsWith(end))?.[1] : undefined;
}

/** Cashback for an order. */
export interface CashbackData {
  amount: number;
  statusCode: string;
}

/** Reads the cashback of an order. Hybris gives the plain amount, Broadleaf adds the currency. */
export function readCashback(json: unknown): CashbackData | undefined {
  const { cashbackAmount, statusCode = '' } = (json ?? {}) as {
    cashbackAmount?: number | { amount?: number };
    statusCode?: string;
  };
  const amount = typeof cashbackAmount === 'object' ? cashbackAmount?.amount : cashbackAmount;
  return amount ? { amount: Number(amount), statusCode } : undefined;
}
