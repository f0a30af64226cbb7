import { NativeModules } from 'react-native';

/** A module that the native host app registers; absent when the scripts run under another host. */
export const hostModule = <T extends object>(name: string): T | undefined => NativeModules[name];
