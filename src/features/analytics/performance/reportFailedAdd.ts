import { AnalyticsServiceHelper } from '../services/AnalyticsServiceHelper';
import { PerformanceReportingHelper } from './PerformanceReportingHelper';

/** Reports which part of the app could not add to the basket. The shopper's own lists are not reported. */
export async function reportFailedAdd(source?: string): Promise<void> {
  if (!source) return;
  const report = await PerformanceReportingHelper.getUIFailedToCartException(source);
  AnalyticsServiceHelper.trackInternalAPIError(report);
}
