/** How the cashback of an order stands, and its shopper's membership. The names end otherwise than the codes. */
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

/** Nothing for a code that nobody knows. */
export function cashbackState(code = ''): CashbackState | undefined {
  const isKnown = (Object.values(OrderDetailCashbackStatus) as string[]).includes(code);
  return isKnown ? ENDS.find(([end]) => code.endsWith(end))?.[1] : undefined;
}

/** What of an order comes back into the wallet. */
export interface CashbackData {
  amount: number;
  statusCode: string;
}

/** One back end tells the amount alone, the other one with its currency. */
export function readCashback(json: unknown): CashbackData | undefined {
  const { cashbackAmount, statusCode = '' } = (json ?? {}) as {
    cashbackAmount?: number | { amount?: number };
    statusCode?: string;
  };
  const amount = typeof cashbackAmount === 'object' ? cashbackAmount?.amount : cashbackAmount;
  return amount ? { amount: Number(amount), statusCode } : undefined;
}
