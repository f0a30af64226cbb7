/**
 * Tells an answer whether a newer request for the same thing has begun since.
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
