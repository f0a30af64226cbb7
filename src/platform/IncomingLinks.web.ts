import { onArrival } from './browser/arrivals';

/** Links that the sandbox's panel hands to the app. Those that came before it was open come first. */
export const IncomingLinks = {
  subscribe: (take: (url: string) => void): (() => void) => onArrival('link', ({ url }) => take(url)),
};
