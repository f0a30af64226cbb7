/** Distance that a flung sheet runs on, in milliseconds of its speed. */
const RUN = 160;

/** The stop that a sheet let go at this height and speed (points a millisecond, upwards) comes to rest at. */
export function nearestPoint(points: readonly number[], height: number, speed: number): number {
  const aimed = height + speed * RUN;
  const distances = points.map((point) => Math.abs(point - aimed));
  return distances.indexOf(Math.min(...distances));
}
