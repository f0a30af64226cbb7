import type { Tracker } from '../services/trackerHub';

/** Trackers by their names in the log. */
export type Trackers = Record<string, () => Promise<Tracker>>;

/** Trackers of every shop. Their code is fetched with the first event. */
export const sharedTrackers: Trackers = {
  tagManager: async () => (await import('./tagManager')).tagManager,
  ga4: async () => (await import('./ga4')).ga4,
  pixel: async () => (await import('./pixel')).pixel,
  engagement: async () => (await import('./engagement')).engagement,
  moengage: async () => (await import('./moengage')).moengage,
  branch: async () => (await import('./branch')).branch,
  insights: async () => (await import('./insights')).insights,
  performance: async () =>
    (await import('../performance/PerformanceReportingService')).PerformanceReportingService,
  recorder: async () => (await import('./eventRecorder')).eventRecorder,
};
