import { asyncStore } from '@/platform/AsyncStore';

/** Storage for this root's values. */
export const rootStorage = () => asyncStore('broadleaf');
