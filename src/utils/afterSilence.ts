/**
 * Lets the first press through and drops the following ones until there is a pause. Dropped presses extend the pause.
 */
export function afterSilence<Values extends unknown[]>(
  run: (...values: Values) => void,
  silence = 500,
): (...values: Values) => void {
  let last = Number.NEGATIVE_INFINITY;
  return (...values) => {
    const now = Date.now();
    const isFirst = now - last >= silence;
    last = now;
    if (isFirst) run(...values);
  };
}
