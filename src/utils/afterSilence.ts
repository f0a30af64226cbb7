/**
 * Lets the first press through and drops those that follow while the shopper goes on pressing: each one, also a
 * dropped one, starts the silence anew.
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
