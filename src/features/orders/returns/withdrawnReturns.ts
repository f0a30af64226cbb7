import { I18nService } from '@/i18n/I18nService';
import { acceptedChanges, LAG_OF_ORDERS_MS } from '@/store/acceptedChanges';
import type { ReturnView } from './ReturnView';

const changes = acceptedChanges('returns', LAG_OF_ORDERS_MS);

/** Nothing is collected any more, whatever the shop has said before. */
const stopReturn = (one: ReturnView): ReturnView => ({
  ...one,
  mayWithdraw: false,
  isStopped: true,
  promise: ['', ''],
  status: I18nService.t('myAccount:CI'),
  note: { title: '', text: '', isHighlighted: false },
});

/** Returns that were withdrawn on this phone are stopped, even before the shop's list says so. */
export const withdrawnReturns = {
  note: (rma: string): void => changes.note({ id: rma, type: 'added' }),
  applyTo(returns: readonly ReturnView[]): ReturnView[] {
    const withdrawnIds = changes.applyTo<{ id: string }>([]).map(({ id }) => id);
    return returns.map((one) => (!one.isStopped && withdrawnIds.includes(one.rma) ? stopReturn(one) : one));
  },
};
