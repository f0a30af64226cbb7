import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { isRecord } from '@/utils/isRecord';
import { mergeDeep } from '@/utils/mergeDeep';
import { type AppLaunchOption, AppLaunchOptions } from './AppLaunchOptions';
import { getConceptName } from './build';
import { configuration } from './configuration';
import { AppScheme, DeveloperConfig, isDeveloperOptionEnabled } from './DeveloperConfig';
import { sectionsOfOtherEnvironment, withOtherEnvironment } from './developerEnvironment';
import { getFallbackData } from './presets/localFiles';
import { installedApp, versionFile } from './versionFile';
import { configurationAddress, launchOptionFor, type VersionFile } from './versionRules';

/** Applies the version file and tells how the app may start. */
export function applyVersionFile(file: VersionFile): AppLaunchOption {
  versionFile.use(file);
  return launchOptionFor(file, installedApp());
}

/** Address of the remote configuration; empty when the version file has none. */
export const addressOfConfiguration = (isUat: boolean): string =>
  configurationAddress(versionFile.current(), {
    ...installedApp(),
    concept: getConceptName(),
    isHybris,
    isUat,
  });

/** The remote document merged over the built-in ones of the same environment. */
const overBuiltIn = (document: object, isUat: boolean) =>
  mergeDeep(getFallbackData(LocaleService.current().country, isUat), document);

/** A sign-in page of the network or an empty answer is no configuration, and would break every accessor. */
export function applyConfiguration(document: unknown, isUat: boolean): AppLaunchOption {
  configuration.use(overBuiltIn(isRecord(document) ? document : {}, isUat));
  return isRecord(document) ? AppLaunchOptions.Onboard : AppLaunchOptions.BadObj;
}

/** Developers may take single sections from the environment that the app otherwise does not use. */
export const needsOtherEnvironment = (): boolean =>
  isDeveloperOptionEnabled && sectionsOfOtherEnvironment().length > 0;

export function applyOtherSections(document: unknown): void {
  if (!isRecord(document) || Object.keys(document).length === 0) return;
  const isUat = DeveloperConfig.devEnvPresets.envPreset === AppScheme.RELEASE;
  configuration.use(withOtherEnvironment(configuration.current(), overBuiltIn(document, isUat)));
}
