/** While a call with the same key is running, further calls return its promise. */
export function singleFlight<Arguments extends unknown[], Result>(
  run: (...values: Arguments) => Promise<Result>,
  keyOf: (...values: Arguments) => unknown = () => undefined,
): (...values: Arguments) => Promise<Result> {
  const running = new Map<unknown, Promise<Result>>();
  return (...values) => {
    const key = keyOf(...values);
    const runningCall = running.get(key);
    if (runningCall) return runningCall;
    // The constructor turns an error thrown at once into a rejection, so that it too ends the run.
    const newCall = new Promise<Result>((resolve) => resolve(run(...values))).finally(() =>
      running.delete(key),
    );
    running.set(key, newCall);
    return newCall;
  };
}
