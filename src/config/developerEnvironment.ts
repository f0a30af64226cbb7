import { BuildConfig } from '@/platform/BuildConfig';
import type { Configuration } from './configuration';
import {
  AppEnvironment,
  AppScheme,
  BaseURL,
  DeveloperConfig,
  envConfigMapping,
  UAT_ENV,
} from './DeveloperConfig';

/** Moves an address of the shop to the host that was chosen for tests. */
export function toChosenHost(address: string): string {
  const { envPreset = BuildConfig.SCHEME, baseUrl } = DeveloperConfig.devEnvPresets;
  const host = baseUrl ?? (envPreset === AppScheme.RELEASE ? BaseURL.PROD : UAT_ENV);
  const move = (label: string, to: string) =>
    address.replace(new RegExp(`https://${label}(?=\\.)`), `https://${to}`);
  if (envPreset === AppScheme.DEBUG) {
    return host === BaseURL.PROD ? move('uat\\d+', 'www') : move('(?:www|uat\\d+)', host);
  }
  return host === BaseURL.PROD ? address : move('www', host);
}

/** Sections that are to come from the environment which the app otherwise does not use. */
export function sectionsOfOtherEnvironment(): string[] {
  const presets = DeveloperConfig.devEnvPresets;
  const otherEnvironment = presets.envPreset === AppScheme.RELEASE ? AppEnvironment.UAT : AppEnvironment.PROD;
  return envConfigMapping
    .filter(({ storageKey }) => presets[storageKey] === otherEnvironment)
    .map(({ configKey }) => configKey);
}

/** Replaces whole sections, because half of one account and half of another would not work. */
export const withOtherEnvironment = (document: Configuration, other: Configuration): Configuration => ({
  ...document,
  ...Object.fromEntries(sectionsOfOtherEnvironment().map((key) => [key, other[key]])),
});
