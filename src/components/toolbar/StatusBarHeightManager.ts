/*
 * Keeps one height of the status bar for the whole app. The first call of StatusBarHeightManager
 * creates the shared object and starts its measurement; readers get a default as long as no height
 * is held.
 */
import { PlatformUtils } from '@/platform/PlatformUtils';
import { SystemBarFacts } from '@/platform/SystemBar';
import { Logger } from '@/utils/Logger';
import { getStatusBarHeight } from './getStatusBarHeight';

class HeightManager {
  height?: number;

  async init(): Promise<void> {
    try {
      this.height = PlatformUtils.isIOS() ? await SystemBarFacts.measure() : SystemBarFacts.height();
    } catch (error) {
      Logger.info('failed to get the height from inbuilt methods', error);
    }
  }

  statusBarHeight(): number {
    // A height of 0 counts as not measured, too.
    return this.height || this.getDefaultHeight();
  }

  getDefaultHeight(): number {
    return PlatformUtils.isIOS() ? getStatusBarHeight() : 0;
  }
}

let shared: HeightManager | undefined;

/** The measured height of the status bar; until it is measured, the usual one. */
export function StatusBarHeightManager(): HeightManager {
  if (!shared) {
    shared = new HeightManager();
    // Not awaited: on iOS the first callers get the default, while elsewhere init has no await to
    // stop at and sets the height before this returns.
    shared.init();
  }
  return shared;
}
