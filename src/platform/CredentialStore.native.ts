import * as Keychain from 'react-native-keychain';

/** Small secrets by name, each an entry of its own in the phone's credential store, which refuses empty ones. */
export const CredentialStore = {
  async get(name: string): Promise<string | undefined> {
    const entry = await Keychain.getGenericPassword({ service: name });
    return entry ? entry.password : undefined;
  },
  async set(name: string, value: string): Promise<void> {
    await Keychain.setGenericPassword(name, value, { service: name });
  },
  async remove(name: string): Promise<void> {
    await Keychain.resetGenericPassword({ service: name });
  },
  /** The account that the host app signs in with. */
  async setAccount(userName: string, password: string): Promise<void> {
    await Keychain.setGenericPassword(userName, password || ' ');
  },
};
