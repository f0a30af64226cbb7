export type Range = readonly [low: number, high: number];

/** Whole amounts: the search takes no others. */
export const wholeBounds = (min: number, max: number): Range => [Math.floor(min), Math.ceil(max)];

/** A round step that divides the range into about a hundred. */
export function stepWithin([min, max]: Range): number {
  const fine = (max - min) / 100;
  return [1, 2, 5, 10, 20, 50, 100, 200, 500].find((step) => step >= fine) ?? 1000;
}

/** The range after one thumb was moved to an amount. Thumbs stay inside the bounds and never pass each other. */
export function moveThumb(range: Range, thumb: 0 | 1, to: number, bounds: Range): Range {
  const step = stepWithin(bounds);
  const [min, max] = bounds;
  const [least, most] = thumb === 0 ? [min, range[1]] : [range[0], max];
  const amount = Math.min(Math.max(Math.round(to / step) * step, least), most);
  return thumb === 0 ? [amount, range[1]] : [range[0], amount];
}
