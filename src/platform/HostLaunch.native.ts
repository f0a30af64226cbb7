import { hostModule } from './hostModule';

/** What the host app does while the scripts are still being loaded. */
export const HostLaunch = {
  /** Takes the picture away that stands before the first screen. */
  hideImage: (duration = 0): void => hostModule('LaunchImage')?.hide(duration),
  /** Milliseconds that loading and starting the scripts took. */
  stopTimer: async (): Promise<number> => hostModule('BundleStartupPerformance')?.stop() ?? 0,
};
