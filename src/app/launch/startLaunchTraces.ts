import { ConfigHelper } from '@/config/ConfigHelper';
import { HostLaunch } from '@/platform/HostLaunch';
import { isHybris } from '@/root';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { setBundleStartupTime, startPerformanceTracking } from '@/utils/performance/traces';

const { APP_LAUNCH_TO_HOME, APP_LAUNCH_TO_COUNTRY_SELECTION, SPLASH_PAGE_LOAD } = PagePerfBreakPoints;

/** Starts measuring the time to the first screens, which end these traces. */
export async function startLaunchTraces(): Promise<void> {
  startPerformanceTracking(APP_LAUNCH_TO_HOME);
  if (isHybris || !ConfigHelper.isConceptVoltari()) {
    startPerformanceTracking(APP_LAUNCH_TO_COUNTRY_SELECTION);
  }
  startPerformanceTracking(SPLASH_PAGE_LOAD);
  setBundleStartupTime(await HostLaunch.measureStartup());
}
