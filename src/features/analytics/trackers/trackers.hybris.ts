import { sharedTrackers, type Trackers } from './sharedTrackers';

export const trackers: Trackers = {
  ...sharedTrackers,
  facebook: async () => (await import('./facebook')).facebook,
  strands: async () => (await import('./strands')).strands,
  vue: async () => (await import('./vue')).vue,
};
