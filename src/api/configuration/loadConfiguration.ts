import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { isDebugBuild } from '@/config/build';
import { ConfigData } from '@/config/ConfigData';
import { AppScheme, DeveloperConfig, isDeveloperOptionEnabled } from '@/config/DeveloperConfig';
import { loadErrorTexts } from '@/config/errorTexts';
import { isRecord } from '@/config/reading';
import { versionFileAddress } from '@/config/versionFile';
import { Logger } from '@/utils/Logger';
import { ConfigRepository } from './ConfigRepository';

/** Whether the test environment's documents are the ones to use. */
export function isUatInUse(): boolean {
  const { envPreset } = DeveloperConfig.devEnvPresets;
  return isDeveloperOptionEnabled && envPreset ? envPreset === AppScheme.DEBUG : isDebugBuild();
}

async function loadDocument(address: string, isUat: boolean): Promise<unknown> {
  if (!ConfigData.shouldCallParallelConfigAPIs()) return ConfigRepository.getConfigData(address);
  const [appConfig, alternateAppConfig] = await Promise.all([
    ConfigRepository.getConfigData(address),
    ConfigRepository.getConfigData(ConfigData.getConfigUrl(!isUat)),
  ]);
  return { appConfig, alternateAppConfig };
}

async function loadRemote(): Promise<AppLaunchOption> {
  const isUat = isUatInUse();
  const address = ConfigData.getConfigUrl(isUat);
  if (!address) return AppLaunchOptions.BadUrl;
  return ConfigData.inspectRemoteConfigurationForLaunchOptions(await loadDocument(address, isUat), isUat);
}

/** Reads the version file alone. What is none leaves the one that is held in force. */
export async function checkVersionFile(): Promise<AppLaunchOption> {
  const file = await ConfigRepository.getVersionData(versionFileAddress());
  return isRecord(file) ? ConfigData.inspectRemoteVersionForLaunchOptions(file) : AppLaunchOptions.Unknown;
}

/**
 * Reads the version file and the configuration that it names, and tells how the app may start. Rejects when the
 * gateway does not answer.
 */
export async function loadConfiguration(): Promise<AppLaunchOption> {
  loadErrorTexts().catch((error) => Logger.warn('The texts of errors did not load', error));
  const option = await checkVersionFile();
  if (option === AppLaunchOptions.Unknown) return option;
  if (option === AppLaunchOptions.Onboard) return loadRemote();
  // A closed app still shows the configured texts and links, where they can be had.
  await loadRemote().catch((error) => Logger.warn('No configuration for a closed app', error));
  return option;
}
