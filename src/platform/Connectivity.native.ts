import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';
import type { ConnectivityRecord } from './ConnectivityTypes';

/** Android may answer before it has looked, and then calls itself offline. The real state follows a moment later. */
const readState = (state: NetInfoState): ConnectivityRecord =>
  state.type === 'unknown' ? { ...state, isConnected: null } : state;

export const Connectivity = {
  fetch: async (): Promise<ConnectivityRecord> => readState(await fetch()),
  subscribe: (listener: (report: ConnectivityRecord) => void): (() => void) =>
    addEventListener((state) => listener(readState(state))),
};
