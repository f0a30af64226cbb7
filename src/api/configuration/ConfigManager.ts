import type { AppLaunchOption } from '@/config/AppLaunchOptions';
import { loadConfiguration } from './loadConfiguration';

let loading: Promise<AppLaunchOption> | undefined;

/** Loads the version file and the configuration once for all callers. */
export const ConfigManager = {
  /** Resolves to the launch option once both documents are read. After a failure the next call tries again. */
  load(): Promise<AppLaunchOption> {
    loading ??= loadConfiguration().catch((error) => {
      loading = undefined;
      throw error;
    });
    return loading;
  },
  /** Reads both documents again. */
  reload(): Promise<AppLaunchOption> {
    loading = undefined;
    return ConfigManager.load();
  },
};
