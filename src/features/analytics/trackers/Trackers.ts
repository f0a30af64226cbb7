import type { Tracker } from '../services/trackerHub';

/** By the name under which the log knows them. */
export type Trackers = Record<string, () => Promise<Tracker>>;
