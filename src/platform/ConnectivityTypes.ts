/** `isConnected` is null while the platform does not know yet. */
export interface ConnectivityRecord {
  isConnected: boolean | null;
  type: string;
  /** Further facts about the connection. */
  details?: object | null;
}
