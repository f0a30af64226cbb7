import { NativeModules } from 'react-native';
import type { HostConstants, HostKits, HostModules } from './HostModules';

type Host = HostModules & HostKits;

/** A module that the native host app registers. One that the host lacks comes from React Native as null. */
export const hostModule = <Name extends keyof Host>(name: Name): Host[Name] | undefined =>
  NativeModules[name] ?? undefined;

/** What such a module hands over once and for all. The module itself looks empty: it cannot be spread. */
export const hostConstants = <Name extends keyof HostConstants>(name: Name): Partial<HostConstants[Name]> =>
  (NativeModules[name] as { getConstants?(): HostConstants[Name] | null } | null)?.getConstants?.() ?? {};
