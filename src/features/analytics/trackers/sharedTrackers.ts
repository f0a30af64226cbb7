import type { Trackers } from './Trackers';

/** Those of every shop. The code of each is fetched when the first event starts it. */
export const sharedTrackers: Trackers = {
  tagManager: async () => (await import('./tagManager')).tagManager,
  ga4: async () => (await import('./ga4')).ga4,
  pixel: async () => (await import('./pixel')).pixel,
  engagement: async () => (await import('./engagement')).engagement,
  moengage: async () => (await import('./moengage')).moengage,
  branch: async () => (await import('./branch')).branch,
  insights: async () => (await import('./insights')).insights,
};
