import { hostConstants, hostModule } from './hostModule';
import type { UpdateOptions } from './ScriptUpdatesTypes';

const MODULE = 'ScriptUpdates';
const host = () => hostModule(MODULE);

/** The host's client of the service that brings new scripts to installed apps. */
export const ScriptUpdates = {
  /** The running update; missing while the scripts are those of the build. */
  running: hostConstants(MODULE).RUNNING_UPDATE || undefined,
  /** Confirms that the update works. The host rolls back unconfirmed updates at the next start. */
  notifyAppReady: async (): Promise<void> => host()?.notifyAppReady(),
  /** Looks for an update and puts it in place when the options allow it. */
  sync: async (options: UpdateOptions): Promise<void> => host()?.sync(options),
};
