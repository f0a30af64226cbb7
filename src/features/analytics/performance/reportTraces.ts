import { ConfigHelper } from '@/config/ConfigHelper';
import { Connectivity } from '@/platform/Connectivity';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { changeQueue } from '@/utils/changeQueue';
import { endedTraces } from '@/utils/performance/traces';
import { AnalyticsServiceHelper } from '../services/AnalyticsServiceHelper';
import { logPerformance } from './PerformanceRepository';
import { callsOf, reportOf } from './pageReport';

/** Milliseconds between two reports. */
const PAUSE = 500;
const enqueue = changeQueue();

const responseTimes: Record<string, number[]> = {};

function reportDuration(name: string, duration: number): void {
  const record = { event: 'performance', eventAction: name, eventLabel: String(duration) };
  if (isHybris) AnalyticsServiceHelper.trackPerformanceEvent(record);
  else AnalyticsServiceHelper.trackPerformanceEvents({ payload: record });
}

async function send(report: object): Promise<void> {
  const { type: networkType } = await Connectivity.fetch();
  await logPerformance({ ...report, networkType });
  await pause(PAUSE);
}

let isListening = false;

/** Tells analytics how long shoppers wait, and the performance log which part of it the back end took. */
export function reportTraces(): void {
  if (isListening) return;
  isListening = true;
  endedTraces.listen(({ name, duration }) => {
    const { ga360Enabled, gaV4Enabled, firebasePerformanceSDKEnabled } =
      ConfigHelper.getPerformanceTrackingConfig();
    if (!ga360Enabled && !gaV4Enabled && !firebasePerformanceSDKEnabled) return;
    reportDuration(name, duration);
    if (isHybris) return;
    responseTimes[name] = [...(responseTimes[name] ?? []), duration];
    const report = reportOf(name, duration, responseTimes);
    // The next visit of the page is measured with its own calls.
    for (const call of callsOf(name)) delete responseTimes[call];
    if (report) enqueue(() => send(report));
  });
}
