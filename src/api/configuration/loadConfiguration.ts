import { type AppLaunchOption, AppLaunchOptions } from '@/config/AppLaunchOptions';
import { isDebugBuild } from '@/config/build';
import { AppScheme, DeveloperConfig, isDeveloperOptionEnabled } from '@/config/DeveloperConfig';
import {
  addressOfConfiguration,
  applyConfiguration,
  applyOtherSections,
  applyVersionFile,
  needsOtherEnvironment,
} from '@/config/launchDocuments';
import { versionFileAddress } from '@/config/versionFile';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { isRecord } from '@/utils/isRecord';
import { Logger } from '@/utils/Logger';
import { ConfigRepository } from './ConfigRepository';

const { CONFIG_ADDRESS } = LocalStorageKeys;

/** Tells whether the test environment's documents are used. */
function isUatInUse(): boolean {
  const { envPreset } = DeveloperConfig.devEnvPresets;
  return isDeveloperOptionEnabled && envPreset ? envPreset === AppScheme.DEBUG : isDebugBuild();
}

interface ConfigurationRequest {
  address: string;
  document: Promise<unknown>;
}

/** Loads the configuration from its last address while the version file loads, which may name another one. */
async function requestLastConfiguration(): Promise<ConfigurationRequest | undefined> {
  const address = await LocalStorage.get<string>(CONFIG_ADDRESS);
  if (!address) return undefined;
  const document = ConfigRepository.getConfigData(address);
  // A failure counts only once the document is needed.
  document.catch(() => {});
  return { address, document };
}

async function applyRemoteConfiguration(last?: ConfigurationRequest): Promise<AppLaunchOption> {
  const isUat = isUatInUse();
  const address = addressOfConfiguration(isUat);
  if (!address) return AppLaunchOptions.BadUrl;
  const [document, otherDocument] = await Promise.all([
    last?.address === address ? last.document : ConfigRepository.getConfigData(address),
    needsOtherEnvironment() && ConfigRepository.getConfigData(addressOfConfiguration(!isUat)),
  ]);
  if (last?.address !== address) await LocalStorage.set(CONFIG_ADDRESS, address);
  const option = applyConfiguration(document, isUat);
  if (option === AppLaunchOptions.Onboard) applyOtherSections(otherDocument);
  return option;
}

/** Reads the version file alone. An answer that is no version file changes nothing. */
export async function refreshVersionFile(): Promise<AppLaunchOption> {
  const file = await ConfigRepository.getVersionData(versionFileAddress());
  return isRecord(file) ? applyVersionFile(file) : AppLaunchOptions.Unknown;
}

/**
 * Reads the version file and the configuration that it names, and tells how the app may start. Rejects when the
 * gateway does not answer.
 */
export async function loadConfiguration(): Promise<AppLaunchOption> {
  const lastConfiguration = requestLastConfiguration();
  const option = await refreshVersionFile();
  if (option === AppLaunchOptions.Unknown) return option;
  if (option === AppLaunchOptions.Onboard) return applyRemoteConfiguration(await lastConfiguration);
  // An app that may not start still shows the configured texts and links, if they load.
  await applyRemoteConfiguration(await lastConfiguration).catch((error) =>
    Logger.warn('No configuration for a closed app', error),
  );
  return option;
}
