import { Linking, Platform } from 'react-native';
import RNRestart from 'react-native-restart';

/** An iPhone keeps the link that started the app, even when the scripts restart. */
async function startLink(): Promise<string | null> {
  const isTaken = Platform.OS === 'ios' && Boolean(await RNRestart.getReason());
  return isTaken ? null : Linking.getInitialURL();
}

/** Addresses that other apps hand to this one. That which opened it comes first. */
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
