import type { Trackers } from './Trackers';

/** Those of this root's shops. The code of each is fetched when the first event starts it. */
export const trackers: Trackers = {
  tagManager: async () => (await import('./tagManager')).tagManager,
  ga4: async () => (await import('./ga4')).ga4,
  pixel: async () => (await import('./pixel')).pixel,
  engagement: async () => (await import('./engagement')).engagement,
  moengage: async () => (await import('./moengage')).moengage,
  branch: async () => (await import('./branch')).branch,
  insights: async () => (await import('./insights')).insights,
  facebook: async () => (await import('./facebook')).facebook,
  strands: async () => (await import('./strands')).strands,
  vue: async () => (await import('./vue')).vue,
};
