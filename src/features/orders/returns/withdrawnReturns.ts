import { I18nService } from '@/i18n/I18nService';
import { acceptedChanges, LAG_OF_ORDERS_MS } from '@/store/acceptedChanges';
import type { ReturnView } from './ReturnView';

const changes = acceptedChanges('returns', LAG_OF_ORDERS_MS);

/** Nothing is collected any more, whatever the shop has said before. */
const describeStop = (): Partial<ReturnView> => ({
  mayWithdraw: false,
  isStopped: true,
  promise: ['', ''],
  status: I18nService.t('myAccount:CI'),
  note: { title: '', text: '', isHighlighted: false },
});

/** Returns that were withdrawn on this phone are stopped, even before the shop's list says so. */
export const withdrawnReturns = {
  note: (rma: string): void => changes.note({ id: rma, type: 'changed', fields: describeStop() }),
  applyTo: (returns: readonly ReturnView[]): ReturnView[] =>
    returns.flatMap((one) => (one.isStopped ? one : changes.applyTo([{ ...one, id: one.rma }]))),
};
