import { type Amount, readAmount } from '@/utils/money';

const STATES = { PENDING: 'pending', SUCCESS: 'credited', FAILURE: 'failed' } as const;

export type CashbackState = (typeof STATES)[keyof typeof STATES];

/** Codes name the state of the shopper's membership, and that of the cashback. */
const CODE = /^LOYALTY_(?:LINKED|UNLINKED|CREATION_PROGRESS|BLOCKED)_CASHBACK_(PENDING|SUCCESS|FAILURE)$/;

/** Returns nothing for unknown codes. */
export const cashbackState = (code = ''): CashbackState | undefined =>
  STATES[CODE.exec(code)?.[1] as keyof typeof STATES];

/** Cashback for an order. */
export interface CashbackData {
  amount: number;
  statusCode: string;
}

/** Reads the cashback of an order. Hybris gives the plain amount, Broadleaf adds the currency. */
export function readCashback(json: unknown): CashbackData | undefined {
  const { cashbackAmount, statusCode = '' } = (json ?? {}) as {
    cashbackAmount?: Amount;
    statusCode?: string;
  };
  const amount = readAmount(cashbackAmount);
  return amount ? { amount, statusCode } : undefined;
}
