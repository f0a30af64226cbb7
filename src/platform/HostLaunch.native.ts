import { hostModule } from './hostModule';

/** Work that the host app does while the scripts are loading. */
export const HostLaunch = {
  /** Removes the picture that covers the start. */
  hideImage: (duration = 0): void => hostModule('LaunchImage')?.hide(duration),
  /** Milliseconds that loading and starting the scripts took. */
  stopTimer: async (): Promise<number> => hostModule('BundleStartupPerformance')?.stop() ?? 0,
};
