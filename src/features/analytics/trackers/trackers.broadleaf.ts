import { sharedTrackers, type Trackers } from './sharedTrackers';

export const trackers: Trackers = {
  ...sharedTrackers,
  monitoring: async () => (await import('./monitoring')).monitoring,
  productAnalytics: async () => (await import('./productAnalytics')).productAnalytics,
};
