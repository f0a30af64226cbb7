/**
 * Lets the first press through and drops the following ones until there is a pause. Dropped presses extend the pause.
 */
export function ignoreRepeats<Values extends unknown[]>(
  run: (...values: Values) => void,
  silence = 500,
): (...values: Values) => void {
  let lastPress = Number.NEGATIVE_INFINITY;
  return (...values) => {
    const now = Date.now();
    const isFirst = now - lastPress >= silence;
    lastPress = now;
    if (isFirst) run(...values);
  };
}
