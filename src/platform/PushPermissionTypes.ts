export interface PushState {
  /** The phone's own question was shown. */
  hasPrompted: boolean;
  notificationsEnabled: boolean;
}
