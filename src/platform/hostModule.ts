import { NativeModules } from 'react-native';
import type { HostConstants, HostKits, HostModules } from './HostModules';

type Host = HostModules & HostKits;

/** A module of the native host app. React Native returns null for missing ones. */
export const hostModule = <Name extends keyof Host>(name: Name): Host[Name] | undefined =>
  NativeModules[name] ?? undefined;

/** Constants of a host module. The module itself looks empty and can't be spread. */
export const hostConstants = <Name extends keyof HostConstants>(name: Name): Partial<HostConstants[Name]> =>
  (NativeModules[name] as { getConstants?(): HostConstants[Name] | null } | null)?.getConstants?.() ?? {};
