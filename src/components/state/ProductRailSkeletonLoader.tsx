import { theme } from '@/theme/theme';
import { Skeleton, type SkeletonBlock } from './Skeleton';

/** Title, link, and three products of which the last one reaches beyond the screen. */
function railBlocks(): SkeletonBlock[] {
  const tile = (theme.viewport.width / 2) * 0.85;
  return [
    { x: 0, y: 10, width: 276, height: 18, radius: 5 },
    { x: 290, y: 10, width: 64, height: 18, radius: 5 },
    ...[0, tile + 8, tile * 2.1].flatMap((x, at) => {
      const line = at === 2 ? tile - 5 : tile;
      return [
        { x, y: 48, width: tile, height: 251, radius: 2 },
        { x, y: 312, width: tile * 0.33, height: 16, radius: 2 },
        { x, y: 338, width: line, height: 14, radius: 2 },
        { x, y: 360, width: line, height: 14, radius: 2 },
      ];
    }),
  ];
}

export const ProductRailSkeletonLoader = () => (
  <Skeleton isOverlay blocks={railBlocks()} testID="railSkeleton" />
);
