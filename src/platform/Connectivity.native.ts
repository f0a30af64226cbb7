import { addEventListener, fetch } from '@react-native-community/netinfo';

/** `isConnected` is null while the platform does not know yet. */
export interface ConnectivityRecord {
  isConnected: boolean | null;
  type: string;
  /** Further facts about the connection. */
  details?: object | null;
}

export const Connectivity = {
  fetch: (): Promise<ConnectivityRecord> => fetch(),
  subscribe: (listener: (report: ConnectivityRecord) => void): (() => void) => addEventListener(listener),
};
