export const AppScheme = { RELEASE: 'release', DEBUG: 'debug' } as const;
export const AppEnvironment = { PROD: 'prod', UAT: 'uat' } as const;

/** First labels of the hosts that the app may talk to. */
export const BaseURL = {
  ALPHA: 'alpha',
  PROD: 'prod',
  PREPROD: 'blc',
  UAT1: 'uat1',
  UAT2: 'uat2',
  UAT3: 'uat3',
  UAT4: 'uat4',
  UAT5: 'uat5',
  UAT6: 'uat6',
} as const;

/** The test host when none is chosen. */
export const UAT_ENV = BaseURL.UAT5;

type Environment = (typeof AppEnvironment)[keyof typeof AppEnvironment];

export interface EnvironmentPresets {
  envPreset?: (typeof AppScheme)[keyof typeof AppScheme];
  baseUrl?: (typeof BaseURL)[keyof typeof BaseURL];
  monetateEnv?: Environment;
  algoliaEnv?: Environment;
  bloomreachEnv?: Environment;
  amplienceEnv?: Environment;
}

/** Sections of the configuration that may come from the other environment, with the switch of each. */
export const envConfigMapping = [
  { configKey: 'monetate', storageKey: 'monetateEnv' },
  { configKey: 'algolia', storageKey: 'algoliaEnv' },
  { configKey: 'bloomreachConfig', storageKey: 'bloomreachEnv' },
  { configKey: 'amplienceConfig', storageKey: 'amplienceEnv' },
] as const;

export const DefaultGeneralSettings = {
  networkLoggerEnabled: true,
  perfToastEnabled: false,
  codepushEnabled: true,
};

/** Testers' options of internal builds; while this is off nothing here has any effect. */
export let isDeveloperOptionEnabled = false;
export const enableDeveloperOptions = (isEnabled: boolean): void => {
  isDeveloperOptionEnabled = isEnabled;
};

/** Choices of a tester, until the app ends. */
export const DeveloperConfig = {
  devEnvPresets: {} as EnvironmentPresets,
  devSettings: {} as Partial<typeof DefaultGeneralSettings>,
  isTimerPerfRecording: false,
  /** Measured milliseconds by the names of their traces. */
  timedPerfData: {} as Record<string, number[]>,
  lastDevOptionTabIndex: 0,
};
