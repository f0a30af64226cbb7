import { asyncOver } from '@/platform/asyncOver';
import { keyValueStore } from '@/platform/KeyValueStore';

/** Where this root keeps its values. */
export const ownStore = () => asyncOver(keyValueStore('hybris'));
