import type { ApiClientError } from '@/api/ApiClientError';
import { HybrisErrorCodes } from '@/api/ApiConstants';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';

const WATCHED = ['getCart', 'mergeCart', 'addToCart', 'addMultipleProducts', 'applyVouchers'];

/** Reports a failed call to the back end's monitoring. */
export function reportFailure(error: unknown, name: string): void {
  if (!WATCHED.includes(name)) return;
  const { apiError, details } = error as Partial<ApiClientError>;
  // A mistyped code is no failure to report.
  if (details?.errors?.[0]?.message === HybrisErrorCodes.VoucherNotFound) return;
  const report = { apiError, apiClientError: { message: messageOf(error) }, force: true };
  StoreProviderService.getStore().dispatch(AnalyticsActions.trackAPIErrors(report));
}
