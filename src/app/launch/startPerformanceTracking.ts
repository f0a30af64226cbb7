import { isHybris } from '@/app/root';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PagePerfBreakPoints } from '@/features/analytics/performance/breakPoints';
import * as traces from '@/features/analytics/performance/traces';
import { HostLaunch } from '@/platform/HostLaunch';

const { APP_LAUNCH_TO_HOME, APP_LAUNCH_TO_COUNTRY_SELECTION, SPLASH_PAGE_LOAD } = PagePerfBreakPoints;

/** Begins to measure the way to the first screens. They end what is named after them. */
export async function startPerformanceTracking(): Promise<void> {
  traces.startPerformanceTracking(APP_LAUNCH_TO_HOME);
  if (isHybris || !ConfigHelper.isConceptVoltari()) {
    traces.startPerformanceTracking(APP_LAUNCH_TO_COUNTRY_SELECTION);
  }
  traces.startPerformanceTracking(SPLASH_PAGE_LOAD);
  traces.setBundleStartupTime(await HostLaunch.stopTimer());
}
