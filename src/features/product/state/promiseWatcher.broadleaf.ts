/** This root has no promise of its own. */
export function* promiseWatcher(): Generator {}
