import { NativeModules } from 'react-native';

/** A module that the native host app registers. One that the host lacks comes from React Native as null. */
export const hostModule = <T extends object>(name: string): T | undefined => NativeModules[name] ?? undefined;

/** What such a module hands over once and for all. The module itself looks empty: it cannot be spread. */
export const hostConstants = <T extends object>(name: string): Partial<T> =>
  hostModule<{ getConstants?(): Partial<T> | null }>(name)?.getConstants?.() ?? {};
