import { asyncOver } from '@/platform/asyncOver';
import { keyValueStore } from '@/platform/KeyValueStore';

/** The store with this root's values. */
export const ownStore = () => asyncOver(keyValueStore('hybris'));
