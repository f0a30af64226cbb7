import { sharedTrackers } from './sharedTrackers';
import type { Trackers } from './Trackers';

export const trackers: Trackers = {
  ...sharedTrackers,
  monitoring: async () => (await import('./monitoring')).monitoring,
  productAnalytics: async () => (await import('./productAnalytics')).productAnalytics,
};
