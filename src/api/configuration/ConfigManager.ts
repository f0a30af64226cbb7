import type { AppLaunchOption } from '@/config/AppLaunchOptions';
import { ConfigHelper } from '@/config/ConfigHelper';
import { installedApp, versionBaseUrl, versionFile } from '@/config/versionFile';
import { isForceUpgrade, isMarked, type SupportedVersion, type VersionFile } from '@/config/versionRules';
import { Logger } from '@/utils/Logger';
import { loadConfiguration } from './loadConfiguration';

let instance: ConfigManager | undefined;

/** Holds the version file and the configuration of this start. */
export class ConfigManager {
  private loading?: Promise<AppLaunchOption>;

  /** The first call starts loading; `ready` tells when the flags hold. */
  static getInstance(): ConfigManager {
    if (!instance) {
      instance = new ConfigManager();
      instance.ready().catch((error) => Logger.warn('The configuration could not be loaded', error));
    }
    return instance;
  }

  /** How the app may start, once both documents are read. After a failure the next call tries again. */
  ready(): Promise<AppLaunchOption> {
    this.loading ??= loadConfiguration().catch((error) => {
      this.loading = undefined;
      throw error;
    });
    return this.loading;
  }
  /** Reads both documents anew. */
  reload(): Promise<AppLaunchOption> {
    this.loading = undefined;
    return this.ready();
  }

  get config(): unknown {
    return ConfigHelper.config;
  }
  set config(document: unknown) {
    ConfigHelper.config = document;
  }

  get versionConfigData(): VersionFile | undefined {
    return versionFile.current();
  }
  set versionConfigData(file: VersionFile | undefined) {
    versionFile.use(file);
  }

  get versionBaseUrl(): string {
    return versionBaseUrl();
  }
  get supportedVersion(): SupportedVersion {
    return versionFile.current()?.supportedVersion?.[installedApp().os] ?? {};
  }
  get isMaintenance(): boolean {
    return isMarked(versionFile.current(), 'isMaintenance', installedApp());
  }
  get isOmanSupported(): boolean {
    return isMarked(versionFile.current(), 'isOmanSupported', installedApp());
  }
  get isConceptDisabled(): boolean {
    return isMarked(versionFile.current(), 'isConceptDisabled', installedApp());
  }
  get isForceUpgrade(): boolean {
    return isForceUpgrade(versionFile.current(), installedApp());
  }
}
