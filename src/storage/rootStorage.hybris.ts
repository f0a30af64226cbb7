import { asyncOver } from '@/platform/asyncOver';
import { keyValueStore } from '@/platform/KeyValueStore';

/** Storage for this root's values. */
export const rootStorage = () => asyncOver(keyValueStore('hybris'));
