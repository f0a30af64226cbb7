/**
 * Tells whether a response is still wanted, or a newer request with the same key has been sent.
 *
 *   const ignoreEarlier = lateResponseGuard();
 *   const isCurrent = ignoreEarlier(code);
 *   const data = await load(code);
 *   if (isCurrent()) show(data);
 */
export function lateResponseGuard(): (key?: unknown) => () => boolean {
  const latest = new Map<unknown, object>();
  return (key) => {
    const request = {};
    latest.set(key, request);
    return () => latest.get(key) === request;
  };
}
