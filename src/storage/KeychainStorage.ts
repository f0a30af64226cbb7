import { CredentialStore } from '@/platform/CredentialStore';

/** Entries of the phone's credential store that the host app looks for. Written here, never read back. */
const keys = {
  accessToken: 'accessToken',
  refreshToken: 'refreshToken',
  userType: 'userType',
  userId: 'userId',
  anonymousToken: 'anonymousToken',
  appStateChanged: 'appStateChanged',
  facebookToken: 'FACEBOOKTOKEN',
  userPassword: 'userPassword',
} as const;

type KeychainEntry = (typeof keys)[keyof typeof keys];

export const KeychainStorage = {
  keys,
  set: (entry: KeychainEntry, value: string): Promise<void> => CredentialStore.set(entry, value),
};
