import { acceptedChanges, LAG_OF_ORDERS_MS } from '@/store/acceptedChanges';
import { type ReturnView, stoppedSegments } from './ReturnView';

const changes = acceptedChanges('returns', LAG_OF_ORDERS_MS);

/** Returns that were withdrawn on this phone look like it before the shop's list says so. */
export const withdrawnReturns = {
  note: (rma: string): void =>
    changes.note({
      id: rma,
      type: 'changed',
      fields: {
        mayWithdraw: false,
        isStopped: true,
        segments: stoppedSegments(),
        status: '',
        promise: ['', ''],
        note: { title: '', text: '', isHighlighted: false },
      } satisfies Partial<ReturnView>,
    }),
  applyTo: (returns: readonly ReturnView[]): ReturnView[] =>
    returns.flatMap((one) => (one.isStopped ? one : changes.applyTo([{ ...one, id: one.rma }]))),
};
