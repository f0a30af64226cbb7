/** Milliseconds for which a released sheet keeps its speed. */
const RUN = 160;

/** Index of the stop where a sheet comes to rest. `speed` is that of the finger, upwards, in points a millisecond. */
export function nearestPoint(points: readonly number[], height: number, speed: number): number {
  const aimed = height + speed * RUN;
  const distances = points.map((point) => Math.abs(point - aimed));
  return distances.indexOf(Math.min(...distances));
}
