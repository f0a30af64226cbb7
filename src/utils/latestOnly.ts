/**
 * Tells whether a response is still the latest, or a newer request with the same key has begun.
 *
 *   const begin = latestOnly();
 *   const isCurrent = begin(code);
 *   const answer = await load(code);
 *   if (isCurrent()) show(answer);
 */
export function latestOnly(): (key?: unknown) => () => boolean {
  const latest = new Map<unknown, object>();
  return (key) => {
    const request = {};
    latest.set(key, request);
    return () => latest.get(key) === request;
  };
}
