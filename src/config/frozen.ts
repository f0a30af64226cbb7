/** Settings are shared, so during development any change in place fails at once. */
export function frozen<Settings extends object>(settings: Settings): Settings {
  if (!__DEV__ || Object.isFrozen(settings)) return settings;
  for (const value of Object.values(settings)) {
    if (typeof value === 'object' && value !== null) frozen(value);
  }
  return Object.freeze(settings);
}
