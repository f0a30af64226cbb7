import { displayAmount } from './money';

/** Values for texts about points: the number for the plural, and the formatted one. */
export function pointsValues(count: number) {
  const points = displayAmount(count, 2);
  return { count, points, ovantiPoints: points };
}
