/*
 * Carries the testers' choices from one start to the next and lays their changed sections over the
 * loaded configuration. startDeveloperOptions has to run first, because it reads the stored
 * changes; applyChangedSections follows once the configuration is loaded. The editors then use the
 * untouched reference for resetting and the changes as the start of their draft. keepChoices
 * writes to storage only, so the running app stays as it is.
 */
import { responseTimes } from '@/api/responseTimes';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { type Configuration, configuration } from '@/config/configuration';
import {
  DefaultGeneralSettings,
  DeveloperConfig,
  type EnvironmentPresets,
  enableDeveloperOptions,
  isDeveloperOptionEnabled,
} from '@/config/DeveloperConfig';
import { BuildConfig } from '@/platform/BuildConfig';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { endedTraces } from '@/utils/performance/traces';

/**
 * Changed sections are stored under two keys: boolean ones as flags, all others as sections.
 * Loading puts them together again.
 */
const KEYS = {
  presets: 'DEV_ENV_PRESETS',
  settings: 'DEV_SETTINGS',
  flags: 'DEV_FEATURE_FLAGS',
  sections: 'DEV_CONFIG_SECTIONS',
} as const;

export interface DeveloperChoices {
  presets: EnvironmentPresets;
  settings: Partial<typeof DefaultGeneralSettings>;
  /** Changed settings of the configuration by their top-level keys. */
  sections: Configuration;
}

/** The configuration as loaded, for restoring changed settings. */
let reference: Configuration = {};
/**
 * Holds what was stored at the last start. keepChoices doesn't update it, and it stays empty while
 * developer options are off.
 */
let changes: Configuration = {};

export const referenceConfiguration = (): Configuration => reference;
export const changedSections = (): Configuration => changes;

const isFlag = ([, value]: [string, unknown]): boolean => typeof value === 'boolean';
const filterSections = (sections: Configuration, test: (entry: [string, unknown]) => boolean) =>
  Object.fromEntries(Object.entries(sections).filter(test));

/**
 * Only a missing setting falls back to its default; a stored false wins over a default of true.
 */
const settingOf = (name: keyof typeof DefaultGeneralSettings): boolean =>
  DeveloperConfig.devSettings[name] ?? DefaultGeneralSettings[name];

function recordDuration({ name, duration }: { name: string; duration: number }): void {
  if (settingOf('perfToastEnabled')) ToastQueue.show(`${name}: ${duration} ms`);
  // The toast and the recording are independent, so a time can be shown without being kept.
  if (!DeveloperConfig.isTimerPerfRecording) return;
  const { timedPerfData } = DeveloperConfig;
  // Builds a new object and a new list instead of changing the old ones. With homeToPLP: [1] and a
  // duration of 2, the entry becomes [1, 2]; an unknown name starts a new list.
  DeveloperConfig.timedPerfData = {
    ...timedPerfData,
    [name]: [...(timedPerfData[name] ?? []), duration],
  };
}

/** Loads the testers' options before anything else. Only internal builds of the Broadleaf root have them. */
export async function startDeveloperOptions(): Promise<void> {
  enableDeveloperOptions(!isHybris && BuildConfig.SCHEME !== 'release');
  // Without developer options nothing is read and no listener is added, so stored choices have no
  // effect.
  if (!isDeveloperOptionEnabled) return;
  const options = (await LocalStorage.multiGet(Object.values(KEYS))) as Record<string, object | null>;
  // A key that was never stored gives null and counts as an empty object.
  DeveloperConfig.devEnvPresets = options[KEYS.presets] ?? {};
  DeveloperConfig.devSettings = options[KEYS.settings] ?? {};
  // Spreading null adds nothing, so either part may be absent. The parts share no keys when
  // written by keepChoices, which puts each section into just one of them.
  changes = { ...options[KEYS.sections], ...options[KEYS.flags] };

  // Must be loaded before the listener is added. Otherwise this assignment would overwrite times
  // recorded in the meantime.
  DeveloperConfig.timedPerfData = (await LocalStorage.get(LocalStorageKeys.DEV_TIMED_PERF_DATA)) ?? {};
  endedTraces.listen(recordDuration);
  // Checked once per start, whereas recordDuration looks up its setting for each trace.
  if (settingOf('networkLoggerEnabled')) {
    responseTimes.listen(({ endPoint, httpCode, duration }) =>
      Logger.debug(`${httpCode} ${endPoint} in ${duration} ms`),
    );
  }
}

/** Applies the testers' changes to the configuration that was just loaded. */
export function applyChangedSections(): void {
  if (!isDeveloperOptionEnabled) return;
  // The reference has to be taken before the changes are laid over it. A second call without a
  // newly loaded configuration would take the changed values for the loaded ones, and resetting
  // would no longer restore anything.
  reference = configuration.current();
  configuration.use({ ...reference, ...changes });
}

/** Tells whether the setting differs from the loaded configuration. Only such ones are stored. */
const isChanged = ([key, value]: [string, unknown]): boolean =>
  JSON.stringify(value) !== JSON.stringify(reference[key]);

/** Stores the choices. They count from the next start on. */
export async function keepChoices({ presets, settings, ...choices }: DeveloperChoices): Promise<void> {
  // Drops sections that equal the loaded ones, so a setting that was changed back follows later
  // configurations again. If isOne is loaded as true and ends up true, nothing is stored for it.
  const sections = filterSections(choices.sections, isChanged);
  await Promise.all([
    LocalStorage.set(KEYS.presets, presets),
    LocalStorage.set(KEYS.settings, settings),
    LocalStorage.set(KEYS.flags, filterSections(sections, isFlag)),
    LocalStorage.set(
      KEYS.sections,
      filterSections(sections, (entry) => !isFlag(entry)),
    ),
  ]);
}
