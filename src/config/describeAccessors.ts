import { pathsOf, setting } from './accessor';
import { ConfigHelper } from './ConfigHelper';

export interface AccessorDescription {
  name: string;
  /** The settings that it reads. */
  paths: string[];
  /** Current value. Accessors with arguments show the settings behind them. */
  value?: unknown;
  error?: string;
}

/** Accessors that change something, so they are not called here. */
const ACTIONS = ['saveTimestamp'];

function answerOf(accessor: unknown): unknown {
  if (typeof accessor !== 'function') return accessor;
  if (accessor.length === 0) return accessor();
  return Object.fromEntries(pathsOf(accessor).map((path) => [path, setting.raw(path)]));
}

/** All accessors with their present values, to find out why the app behaves as it does. */
export function describeAccessors(): AccessorDescription[] {
  const accessors = Object.entries(Object.getOwnPropertyDescriptors(ConfigHelper));
  return accessors
    .filter(([name]) => !ACTIONS.includes(name))
    .map(([name, { get, value }]) => {
      const paths = pathsOf(get ?? value);
      try {
        return { name, paths, value: answerOf(get ?? value) };
      } catch (error) {
        return { name, paths, error: String(error) };
      }
    })
    .sort((one, other) => one.name.localeCompare(other.name));
}
