import { acceptedChanges, LAG_OF_ORDERS_MS } from '@/store/acceptedChanges';
import type { ReturnView } from './ReturnView';

const changes = acceptedChanges('returns', LAG_OF_ORDERS_MS);
const STOPPED: Partial<ReturnView> = { mayWithdraw: false, isStopped: true };

/** Returns that were withdrawn on this phone are stopped, even before the shop's list says so. */
export const withdrawnReturns = {
  note: (rma: string): void => changes.note({ id: rma, type: 'changed', fields: STOPPED }),
  applyTo: (returns: readonly ReturnView[]): ReturnView[] =>
    changes.applyTo(returns.map((one) => ({ ...one, id: one.rma }))),
};
