import type { Tracker } from '../services/trackerHub';

/** Trackers by their names in the log. */
export type Trackers = Record<string, () => Promise<Tracker>>;
