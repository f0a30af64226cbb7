import { hostModule } from './hostModule';
import type { UpdateOptions } from './ScriptUpdatesTypes';

interface Updater {
  notifyAppReady(): Promise<void>;
  sync(options: UpdateOptions): Promise<void>;
}

const host = () => hostModule<Updater>('ScriptUpdates');

/** The host's client of the service that brings new scripts to installed apps. */
export const ScriptUpdates = {
  /** Without this word the host takes an update back at the next start. */
  notifyAppReady: async (): Promise<void> => host()?.notifyAppReady(),
  /** Looks for an update and puts it in place when the options allow it. */
  sync: async (options: UpdateOptions): Promise<void> => host()?.sync(options),
};
