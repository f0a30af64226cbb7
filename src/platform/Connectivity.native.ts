import { addEventListener, fetch } from '@react-native-community/netinfo';
import type { ConnectivityRecord } from './ConnectivityTypes';

export const Connectivity = {
  fetch: (): Promise<ConnectivityRecord> => fetch(),
  subscribe: (listener: (report: ConnectivityRecord) => void): (() => void) => addEventListener(listener),
};
