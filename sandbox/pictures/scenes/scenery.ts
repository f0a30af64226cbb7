/** Backgrounds of banners: a studio, a living room or a night sky. */
import { ellipse, path, rect } from '../studio/brush';
import { shade } from '../studio/colour';
import { n, type Sheet } from '../studio/Sheet';
import type { Area } from './compose';
import { sunlight, wall } from './props';
import { isDark, type StageSet } from './stages';

/**
 * The moon keeps to the right end of the goods' area, away from the caption. Star positions come
 * from the index, not from chance, so the same size gives the same sky.
 */
function nightSky(w: number, h: number, { left, width }: Area): string {
  const [x, y, r] = [left + width * 0.92, h * 0.13, h * 0.06];
  const stars = Array.from({ length: 26 }, (_, i) => {
    const size = h * (0.0024 + (i % 3) * 0.0014);
    // The remainders keep stars within the width and in the upper 60%; star 2 gets 74 % 60 = 14,
    // so 14% of the height. As 37 and 60 share no factor, no two of the 26 have the same height.
    const [starX, starY] = [(i * 0.381966 * w * 1.7) % w, ((i * 37) % 60) * h * 0.01];
    return ellipse(starX, starY, size, size, '#f8e7b9', `fill-opacity="${0.3 + (i % 4) * 0.15}"`);
  });
  return (
    stars.join('') +
    path(
      `M${n(x)} ${n(y - r)}A${n(r)} ${n(r)} 0 1 0 ${n(x + r)} ${n(y + r * 0.35)}A${n(r * 0.8)} ${n(r * 0.8)} 0 1 1 ${n(x)} ${n(y - r)}Z`,
      '#f0d38a',
    )
  );
}

/**
 * `ground` is the line where wall and floor meet. A room returns early, so `night` has no effect
 * there. Elsewhere an undefined glow lets the default of `wall` apply.
 */
export function scenery(sheet: Sheet, set: StageSet, area: Area, ground: number): string {
  const { colour, room, night } = set;
  const { width: w, height: h } = sheet;
  if (room)
    return (
      wall(sheet, shade(colour, 0.2), ground, '#b98f66') +
      sunlight(sheet, 0.7, ground) +
      rect(0, ground - h * 0.02, w, h * 0.02, 0, shade(colour, 0.6)) +
      ellipse(
        area.left + area.width / 2,
        h * 0.93,
        area.width * 0.56,
        h * 0.06,
        '#efe8dc',
        'fill-opacity=".9"',
      )
    );
  // White words need the wall dark all over.
  const glow = isDark(set) ? 0.08 : undefined;
  const floor = shade(colour, night ? -0.25 : -0.07);
  return (
    wall(sheet, colour, ground, floor, glow) + (night ? nightSky(w, h, area) : sunlight(sheet, 0.72, ground))
  );
}
