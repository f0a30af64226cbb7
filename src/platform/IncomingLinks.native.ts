import { Linking, Platform } from 'react-native';
import RNRestart from 'react-native-restart';

/** After a restart of the scripts, an iPhone still reports the link that started the app. */
async function startLink(): Promise<string | null> {
  const isTaken = Platform.OS === 'ios' && Boolean(await RNRestart.getReason());
  return isTaken ? null : Linking.getInitialURL();
}

/** Addresses that other apps open in this one. The one that started the app comes first. */
export const IncomingLinks = {
  subscribe(take: (url: string) => void): () => void {
    startLink().then(
      (url) => url && take(url),
      () => {},
    );
    const events = Linking.addEventListener('url', ({ url }) => take(url));
    return () => events.remove();
  },
};
