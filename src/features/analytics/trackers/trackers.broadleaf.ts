import { sharedTrackers } from './sharedTrackers';
import type { Trackers } from './Trackers';

export const trackers: Trackers = {
  ...sharedTrackers,
  productAnalytics: async () => (await import('./productAnalytics')).productAnalytics,
};
