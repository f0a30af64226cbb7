/** Entries of the phone's credential store that the host app looks for. Written here, never read back. */
export const hostEntries = {
  accessToken: 'accessToken',
  refreshToken: 'refreshToken',
  userType: 'userType',
  userId: 'userId',
  anonymousToken: 'anonymousToken',
  appStateChanged: 'appStateChanged',
  facebookToken: 'FACEBOOKTOKEN',
  userPassword: 'userPassword',
} as const;
