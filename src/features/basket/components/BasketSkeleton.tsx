/*
 * Draws placeholder blocks for three basket lines, positioned by absolute coordinates computed
 * from the theme.
 */
import { Skeleton, type SkeletonBlock } from '@/components/state/Skeleton';
import { theme } from '@/theme/theme';

/**
 * Distance between line tops, 122 of picture plus 32 of space, so the lines start at 64, 218 and
 * 372.
 */
const ROW = 154;

function blocks(): SkeletonBlock[] {
  const { screenPadding: x } = theme.layout;
  const width = theme.viewport.width - 2 * x;
  // The text column starts 12 to the right of the 92 wide picture.
  const text = x + 104;
  return [0, 1, 2].flatMap((at) => {
    const y = 64 + at * ROW;
    return [
      { x, y, width: 92, height: 122, radius: 8 },
      { x: text, y: y + 4, width: 70, height: 10, radius: 3 },
      { x: text, y: y + 24, width: width - 124, height: 13, radius: 3 },
      { x: text, y: y + 46, width: 120, height: 10, radius: 3 },
      { x: text, y: y + 84, width: 76, height: 36, radius: 4 },
      { x: x + width - 80, y: y + 94, width: 80, height: 16, radius: 3 },
    ];
  });
}

export const BasketSkeleton = () => <Skeleton isOverlay blocks={blocks()} testID="basketSkeleton" />;
