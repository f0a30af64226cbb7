import { kitTracker } from '../trackers/kitTracker';
import { logPerformance } from './PerformanceRepository';

/** The tracker that tells the performance log how long calls take and which fail. */
export const PerformanceReportingService = kitTracker({
  TrackAPIResponseDuration: logPerformance,
  TrackInternalAPIError: logPerformance,
  PDPTrackAPIError: logPerformance,
});
