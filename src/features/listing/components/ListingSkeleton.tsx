/*
 * Computes grey blocks that stand in for the filter pills and for two columns of tiles, enough to
 * fill the screen, and passes them to the skeleton as an overlay.
 */
import { GAP, shapeOf, tileWidth } from '@/components/product/tileSize';
import { Skeleton, type SkeletonBlock } from '@/components/state/Skeleton';
import { theme } from '@/theme/theme';

/**
 * Room under each picture. The last line ends at 50 + 12 = 62, which leaves 22 before the next
 * row.
 */
const TEXTS = 84;

/** Space for the header, which gets grey shapes too. */
const HEADER = 108;

function blocks(): SkeletonBlock[] {
  const { screenPadding: side } = theme.layout;
  const width = tileWidth(2);
  const height = Math.round(width * shapeOf('').ratio);
  // Each pill starts after the widths before it plus 8 for each gap: side, side + 80, side + 184
  // and side + 276.
  const pills = [72, 96, 84, 110].map((wide, at, all) => ({
    x: side + all.slice(0, at).reduce((sum, before) => sum + before + 8, 0),
    y: HEADER - 42,
    width: wide,
    height: 34,
    radius: 17,
  }));
  // Rounded up so a partly visible row is filled too. A viewport of 800 with pictures of 216 gives
  // 800 / 300, so 3 rows and 6 tiles.
  const rows = Math.ceil(theme.viewport.height / (height + TEXTS));
  const tiles = Array.from({ length: rows * 2 }, (_, at) => {
    // Even positions go left and odd ones right. Position 3 is the second column of the second
    // row.
    const x = side + (at % 2) * (width + GAP);
    const y = HEADER + Math.floor(at / 2) * (height + TEXTS);
    return [
      { x, y, width, height, radius: 6 },
      { x, y: y + height + 10, width: width * 0.5, height: 14, radius: 3 },
      { x, y: y + height + 32, width: width * 0.4, height: 10, radius: 3 },
      { x, y: y + height + 50, width: width * 0.85, height: 12, radius: 3 },
    ];
  });
  return [...pills, ...tiles.flat()];
}

/** Grey shapes in place of a listing that is still loading. */
export const ListingSkeleton = () => <Skeleton isOverlay blocks={blocks()} testID="listingSkeleton" />;
