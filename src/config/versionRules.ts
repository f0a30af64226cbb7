import { versionCompare } from '@/utils/versionCompare';
import { type AppLaunchOption, AppLaunchOptions } from './AppLaunchOptions';

type PerPlatform<Value> = Partial<Record<'ios' | 'android', Value>>;

interface SupportedVersion {
  /** Older versions have to be updated … */
  minimum?: string;
  /** … except these. */
  force?: string[];
}

/** The small document per country and concept that is read before anything else. */
export interface VersionFile {
  isMaintenance?: PerPlatform<boolean>;
  isConceptDisabled?: PerPlatform<boolean>;
  isOmanSupported?: PerPlatform<boolean>;
  supportedVersion?: PerPlatform<SupportedVersion>;
  /** Addresses of the configuration by app version, for each root. */
  configVersion?: PerPlatform<Record<string, string>>;
  configVersionBl?: PerPlatform<Record<string, string>>;
  /** Addresses for all other versions. */
  prodDefaultConfigPrimary?: string;
  prodDefaultConfig?: string;
  uatDefaultConfig?: string;
  prodDefaultConfigBl?: string;
  uatDefaultConfigBl?: string;
}

export interface InstalledApp {
  os: 'ios' | 'android';
  appVersion: string;
}

type Mark = 'isMaintenance' | 'isConceptDisabled' | 'isOmanSupported';

/** Only the boolean counts: a text "true" must not close a shop. */
export const isMarked = (file: VersionFile | undefined, mark: Mark, { os }: InstalledApp): boolean =>
  file?.[mark]?.[os] === true;

function isForceUpgrade(file: VersionFile | undefined, { os, appVersion }: InstalledApp): boolean {
  const { minimum, force } = file?.supportedVersion?.[os] ?? {};
  // Editors write this file by hand, and a slip in it must not lock anybody out.
  if (!minimum || versionCompare(appVersion, String(minimum)) >= 0) return false;
  return !(Array.isArray(force) && force.includes(appVersion));
}

export function launchOptionFor(file: VersionFile | undefined, app: InstalledApp): AppLaunchOption {
  if (!file) return AppLaunchOptions.Unknown;
  if (isMarked(file, 'isMaintenance', app)) return AppLaunchOptions.Maintenance;
  if (isForceUpgrade(file, app)) return AppLaunchOptions.ForceUpdate;
  if (isMarked(file, 'isConceptDisabled', app)) return AppLaunchOptions.Decommission;
  return AppLaunchOptions.Onboard;
}

export interface AddressChoice extends InstalledApp {
  concept: string;
  isHybris: boolean;
  isUat: boolean;
}

/** Address of the remote configuration; empty when the file has none. */
export function configurationAddress(file: VersionFile | undefined, choice: AddressChoice): string {
  const { os, appVersion, concept, isHybris, isUat } = choice;
  if (!file) return '';
  const appEntry = (isHybris ? file.configVersion : file.configVersionBl)?.[os]?.[appVersion];
  if (appEntry) return appEntry;
  if (concept === 'voltari' && file.prodDefaultConfigPrimary) return file.prodDefaultConfigPrimary;
  const [uat, prod] =
    isHybris || concept === 'voltari'
      ? [file.uatDefaultConfig, file.prodDefaultConfig]
      : [file.uatDefaultConfigBl, file.prodDefaultConfigBl];
  return (isUat && uat) || prod || '';
}
