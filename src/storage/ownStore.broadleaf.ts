import { asyncStore } from '@/platform/AsyncStore';

/** The store with this root's values. */
export const ownStore = () => asyncStore('broadleaf');
