import { type ApiReport, apiReports } from '@/api/reportApiFailure';
import { responseTimes } from '@/api/responseTimes';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import type { AnalyticsEvent } from '../EventType';
import { reportEvents } from '../events/reportEvents';
import { shopperEvents } from '../events/shopperEvents';
import { shoppingEvents } from '../events/shoppingEvents';
import { PerformanceReportingHelper } from '../performance/PerformanceReportingHelper';
import { AnalyticsService } from './AnalyticsService';

function eventOfReport(report: ApiReport): AnalyticsEvent | undefined {
  switch (report.kind) {
    case 'apiError':
      return reportEvents.trackAPIErrors({ apiError: report.apiError, apiClientError: report });
    case 'backEndError':
      return reportEvents.trackApiError(report);
    case 'outOfStock':
      return shoppingEvents.trackProductOutOfStock(report);
    case 'unsupportedBackEnd':
      return shopperEvents.trackBackendUnSupported(report);
  }
}

const areTimesWanted = (): boolean => isHybris || ConfigHelper.isApiResponseTrackingEnabled();

let isListening = false;

/** Turns the clients' reports about their calls into events, including those from before the start. */
export function reportApiCalls(): void {
  if (isListening) return;
  isListening = true;
  responseTimes.listen(async (time) => {
    if (!areTimesWanted()) return;
    const record = await PerformanceReportingHelper.getApiResponseTimeModel(time);
    AnalyticsService.trackEvent(reportEvents.trackApiResponseTime(record));
  });
  // The app restarts after one of these reports, so its sender waits until the trackers have it.
  apiReports.listen((report) => AnalyticsService.trackEvent(eventOfReport(report)));
}
