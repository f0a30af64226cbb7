import { LocaleService } from '@/i18n/LocaleService';
import { BuildConfig } from '@/platform/BuildConfig';
import { isHybris } from '@/root';
import { JSONUtils } from '@/utils/JSONUtils';
import { type AppLaunchOption, AppLaunchOptions } from './AppLaunchOptions';
import { getConceptName } from './build';
import { ConfigHelper } from './ConfigHelper';
import { type Configuration, configuration } from './configuration';
import { COUNTRIES, conceptServerSupportCountry } from './countries';
import { AppScheme, DeveloperConfig, isDeveloperOptionEnabled, UAT_ENV } from './DeveloperConfig';
import { sectionsOfOtherEnvironment, toChosenHost, withOtherEnvironment } from './developerEnvironment';
import { getConfigFromLocalFiles, getFallbackData } from './presets/localFiles';
import { isRecord } from './reading';
import { installedApp, versionFile } from './versionFile';
import { configurationAddress, launchOptionFor, type VersionFile } from './versionRules';

export { COUNTRIES, conceptServerSupportCountry, UAT_ENV };

/** Pages that can carry a message at the end of the way to an order. */
export const BottomFunnelMessagePage = {
  paymentPage: 'paymentPage',
  basketPage: 'basketPage',
  shippingPage: 'shippingPage',
} as const;

const country = () => LocaleService.current().country;

const addressIn = (file: VersionFile | undefined, isUat: boolean): string =>
  configurationAddress(file, { ...installedApp(), concept: getConceptName(), isHybris, isUat });

const getConfigUrlWithDevOption = (isUat: boolean, file?: VersionFile): string =>
  addressIn(file ?? versionFile.current(), isUat);

function fallbackToLocalConfig(isUat: boolean): void {
  configuration.use(getFallbackData(country(), isUat));
}

/** A sign-in page of the network or an empty answer is no configuration, and would break every accessor. */
function merge(document: unknown, isUat: boolean): AppLaunchOption {
  ConfigHelper.config = document;
  if (!isRecord(document) || !versionFile.current()) {
    fallbackToLocalConfig(isUat);
    return AppLaunchOptions.BadObj;
  }
  configuration.use(JSONUtils.mergeDeep(getFallbackData(country(), isUat), document));
  return AppLaunchOptions.Onboard;
}

function updateAppConfiguration(other: Configuration): void {
  configuration.use(withOtherEnvironment(configuration.current(), other));
}

/** Both environments' documents are needed while sections of the other one are chosen. */
const shouldCallParallelConfigAPIs = (): boolean =>
  isDeveloperOptionEnabled && sectionsOfOtherEnvironment().length > 0;

/** The other environment's document is laid over the same built-in ones before its sections are taken. */
function mergeDeveloperSettingEnv(code: string, other: unknown): void {
  if (!isRecord(other) || Object.keys(other).length === 0) return;
  const isOtherUat = DeveloperConfig.devEnvPresets.envPreset === AppScheme.RELEASE;
  updateAppConfiguration(JSONUtils.mergeDeep(getFallbackData(code, isOtherUat), other));
}

function inspectRemoteConfigWithDevOption(response: unknown, isUat: boolean): AppLaunchOption {
  if (!shouldCallParallelConfigAPIs()) return merge(response, isUat);
  const both = isRecord(response) ? response : {};
  const option = merge(both.appConfig, isUat);
  if (option === AppLaunchOptions.Onboard) mergeDeveloperSettingEnv(country(), both.alternateAppConfig);
  return option;
}

const launch = {
  get version(): VersionFile | undefined {
    return versionFile.current();
  },
  get country(): string {
    return country();
  },
  get concept(): string {
    return getConceptName();
  },
  get scheme() {
    return BuildConfig.SCHEME;
  },

  /** Takes what came as the version file; anything but a record counts as none. */
  inspectRemoteVersionForLaunchOptions(file: unknown): AppLaunchOption {
    versionFile.use(isRecord(file) ? file : undefined);
    return launchOptionFor(versionFile.current(), installedApp());
  },
  /** Where the remote configuration lies. Another version file than the held one counts for developers only. */
  getConfigUrl: (isUat: boolean, file?: VersionFile): string =>
    isDeveloperOptionEnabled
      ? getConfigUrlWithDevOption(isUat, file)
      : addressIn(versionFile.current(), isUat),
  inspectRemoteConfigurationForLaunchOptions: (document: unknown, isUat: boolean): AppLaunchOption =>
    isDeveloperOptionEnabled ? inspectRemoteConfigWithDevOption(document, isUat) : merge(document, isUat),

  getFallbackData,
  getConfigFromLocalFiles,
  fallbackToLocalConfig,

  getConfigUrlWithDevOption,
  inspectRemoteConfigWithDevOption,
  shouldCallParallelConfigAPIs,
  mergeDeveloperSettingEnv,
  updateAppConfiguration,
  getDevOptionBaseBLUrl: toChosenHost,
};

/** All accessors, and what the start of the app does with the version file and the configuration. */
export const ConfigData: typeof launch & typeof ConfigHelper = Object.setPrototypeOf(launch, ConfigHelper);
