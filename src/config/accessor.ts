import { isRecord } from '@/utils/isRecord';
import { configuration } from './configuration';
import { frozen } from './frozen';
import { getLanguage, getValueBasedOnLanguage, getValueBasedOnPlatform, getValueForKey } from './reading';

/*
 * Most accessors are one of these rules over one setting. A setting is named by its path in the configuration
 * ("queueItEngineConfig", "posthogModule.isEnabled"), and at each step the entry of this phone and of the
 * shopper's language is taken where a value is split by them.
 */

/** Stores on an accessor which paths it reads, for checks of the presets. */
export function withPaths<Read extends object>(paths: string | string[], read: Read): Read {
  return Object.assign(read, { paths: [paths].flat() });
}

export function pathsOf(read: unknown): string[] {
  return (read as { paths?: string[] } | undefined)?.paths ?? [];
}

const entryOf = (value: unknown): unknown => getValueBasedOnLanguage(getValueBasedOnPlatform(value));

function settingReader(path: string): () => unknown {
  const [key, ...steps] = path.split('.');
  return () => {
    // A top-level false, 0 or empty text counts as missing, so that the accessor's default is used.
    let rawValue = entryOf(configuration.current()[key] || undefined);
    for (const step of steps) rawValue = entryOf(getValueForKey(rawValue, step));
    return rawValue;
  };
}

const readRaw = (path: string): unknown => settingReader(path)();

/** Some documents write switches as the texts "true" and "false". */
function isOn(value: unknown): boolean {
  return value !== 'false' && Boolean(value);
}

/** A value in the form of its default, which replaces a missing or unreadable one. */
function coerceSetting<Value>(value: unknown, defaultValue: Value): Value {
  const rawValue = entryOf(value);
  if (rawValue === undefined || rawValue === null) return defaultValue;
  return coerce(rawValue, defaultValue) as Value;
}

function coerce(rawValue: unknown, defaultValue: unknown): unknown {
  if (typeof defaultValue === 'boolean') return isOn(rawValue);
  if (typeof defaultValue === 'string') return typeof rawValue === 'object' ? defaultValue : String(rawValue);
  if (typeof defaultValue === 'number')
    return rawValue === '' || Number.isNaN(Number(rawValue)) ? defaultValue : Number(rawValue);
  if (Array.isArray(defaultValue)) return Array.isArray(rawValue) ? rawValue : defaultValue;
  return isRecord(rawValue) ? withFields(rawValue, defaultValue as object) : defaultValue;
}

/** A default without fields allows any fields, so the value is returned unchanged. */
function withFields(rawValue: object, defaultValue: object, sources: Record<string, string> = {}): object {
  const fields = Object.entries(defaultValue);
  if (fields.length === 0) return rawValue;
  return Object.fromEntries(
    fields.map(([name, value]) => [
      name,
      coerceSetting(getValueForKey(rawValue, sources[name] ?? name), value),
    ]),
  );
}

type Kind<Value> = Value extends boolean ? boolean : Value extends string ? string : Value;

/** Reads a setting for accessors with their own rules. */
function read<Value>(path: string, defaultValue: Value): Kind<Value> {
  return coerceSetting<unknown>(readRaw(path), defaultValue) as Kind<Value>;
}

function typedAccessor<Value>(path: string, defaultValue: Value): () => Value {
  const readSetting = settingReader(path);
  return withPaths(path, () => coerceSetting(readSetting(), defaultValue));
}

function flagSetting(path: string): () => boolean {
  return typedAccessor(path, false);
}

function textSetting(path: string): () => string {
  return typedAccessor(path, '');
}

function numberSetting(path: string): () => number {
  return typedAccessor(path, 0);
}

/** Digits, such as the beginning of a card number, are texts, even when a document writes them as numbers. */
function listSetting<Item extends string | object = string>(
  path: string,
  defaultValue: Item[] = [],
): () => Item[] {
  const readItems = typedAccessor<unknown[]>(path, defaultValue);
  return cached(path, () =>
    readItems().map((item) => (typeof item === 'number' ? String(item) : item) as Item),
  );
}

/** A setting that says by its presence whether its service is in use. */
function optional<Settings extends object>(path: string): () => Settings | undefined {
  const readSetting = settingReader(path);
  return withPaths(path, () => {
    const rawValue = readSetting();
    return isRecord(rawValue) ? (rawValue as Settings) : undefined;
  });
}

/** The paths of a record's fields; of the record itself when it may have any. */
function pathsOfFields(path: string, defaultValue: unknown, sources: Record<string, string> = {}): string[] {
  const fields = isRecord(defaultValue) ? Object.entries(defaultValue) : [];
  if (fields.length === 0) return [path];
  return fields.flatMap(([name, value]) => pathsOfFields(`${path}.${sources[name] ?? name}`, value));
}

/** Cached for each configuration and language, because screens read accessors in every render. */
export function cached<Value extends object>(paths: string | string[], make: () => Value): () => Value {
  let source: unknown;
  let language: string | undefined;
  let value: Value;
  return withPaths(paths, () => {
    if (configuration.current() !== source || getLanguage() !== language) {
      value = frozen(make());
      source = configuration.current();
      language = getLanguage();
    }
    return value;
  });
}

/** A settings record with all its fields, each in the form of its default; `sources` renames stored keys. */
function recordSetting<Settings extends object>(
  path: string,
  defaultValue: Settings,
  sources: Partial<Record<keyof Settings, string>> = {},
): () => Settings {
  const readSetting = settingReader(path);
  const names = sources as Record<string, string>;
  return cached(pathsOfFields(path, defaultValue, names), () => {
    const rawValue = readSetting();
    return withFields(isRecord(rawValue) ? rawValue : {}, defaultValue, names) as Settings;
  });
}

/** One entry of a table of settings. */
function byName<Value>(path: string, defaultValue: Value): (name: string) => Value {
  const readSetting = settingReader(path);
  return withPaths(path, (name: string) => coerceSetting(getValueForKey(readSetting(), name), defaultValue));
}

/** Tells whether a list of names contains one, in any letter case; "*" means all. */
function inList(path: string): (name?: string) => boolean {
  const names = listSetting(path);
  return withPaths(path, (name = '') =>
    names().some((known) => known === '*' || known.toLowerCase() === name.toLowerCase()),
  );
}

/** Accessors by the form of their setting. `read` and `raw` give its present value, for accessors with their own rules. */
export const setting = {
  flag: flagSetting,
  text: textSetting,
  number: numberSetting,
  list: listSetting,
  record: recordSetting,
  optional,
  byName,
  inList,
  read,
  raw: readRaw,
};

type Values<Table extends Record<string, () => unknown>> = {
  readonly [Name in keyof Table]: ReturnType<Table[Name]>;
};

/** For accessors that callers read as properties. */
export function values<Table extends Record<string, () => unknown>>(table: Table): Values<Table> {
  const properties = Object.entries(table).map(([name, get]) => [
    name,
    { get, enumerable: true, configurable: true },
  ]);
  return Object.defineProperties({}, Object.fromEntries(properties)) as Values<Table>;
}

type Joined<Tables extends object[]> = Tables extends [infer First, ...infer Rest extends object[]]
  ? First & Joined<Rest>
  : unknown;

/** Joins all tables into one object. Properties stay getters, which a spread would read only once. */
export function join<Tables extends object[]>(...tables: Tables): Joined<Tables> {
  const properties = tables.map(Object.getOwnPropertyDescriptors);
  return Object.defineProperties({}, Object.assign({}, ...properties)) as Joined<Tables>;
}
