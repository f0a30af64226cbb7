export interface PushState {
  /** The phone's prompt was shown. */
  hasPrompted: boolean;
  notificationsEnabled: boolean;
}
