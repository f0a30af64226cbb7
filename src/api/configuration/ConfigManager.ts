import type { AppLaunchOption } from '@/config/AppLaunchOptions';
import { Logger } from '@/utils/Logger';
import { loadConfiguration } from './loadConfiguration';

let instance: ConfigManager | undefined;

/** Loads the version file and the configuration once for all callers. */
export class ConfigManager {
  private loading?: Promise<AppLaunchOption>;

  /** The first call starts loading. */
  static getInstance(): ConfigManager {
    if (!instance) {
      instance = new ConfigManager();
      instance.ready().catch((error) => Logger.warn('The configuration could not be loaded', error));
    }
    return instance;
  }

  /** Resolves to the launch option once both documents are read. After a failure the next call tries again. */
  ready(): Promise<AppLaunchOption> {
    this.loading ??= loadConfiguration().catch((error) => {
      this.loading = undefined;
      throw error;
    });
    return this.loading;
  }
  /** Reads both documents again. */
  reload(): Promise<AppLaunchOption> {
    this.loading = undefined;
    return this.ready();
  }
}
