import { asyncStore } from '@/platform/AsyncStore';

/** Where this root keeps its values. */
export const ownStore = () => asyncStore('broadleaf');
