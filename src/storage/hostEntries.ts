/** Entries of the phone's credential store that the host app looks for. Written here, never read back. */
export const hostEntries = {
  accessToken: 'accessToken',
  refreshToken: 'refreshToken',
  /** How a member has signed in: "email", "facebook" or "apple". */
  userType: 'userType',
  /** A member's user name. On Android, that of a guest is "Guest". */
  userId: 'userId',
  /** The access token of a guest. */
  anonymousToken: 'anonymousToken',
  /** Written again whenever the other entries have changed. */
  appStateChanged: 'appStateChanged',
  /** Android only. */
  facebookToken: 'FACEBOOKTOKEN',
  /** Only ever removed, because no password is stored. */
  userPassword: 'userPassword',
} as const;
