import { hostModule } from './hostModule';

/** Work that the host app does while the scripts are loading. */
export const HostLaunch = {
  /** Removes the picture that covers the start. */
  hideImage: (): void => hostModule('LaunchImage')?.hide(0),
  /** Milliseconds that loading and starting the scripts took. */
  measureStartup: async (): Promise<number> => hostModule('BundleStartupPerformance')?.stop() ?? 0,
};
