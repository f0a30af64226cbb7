import { Linking } from 'react-native';

/** Addresses that other apps hand to this one. That which opened it comes first. */
export const IncomingLinks = {
  subscribe(take: (url: string) => void): () => void {
    Linking.getInitialURL().then(
      (url) => url && take(url),
      () => {},
    );
    const events = Linking.addEventListener('url', ({ url }) => take(url));
    return () => events.remove();
  },
};
