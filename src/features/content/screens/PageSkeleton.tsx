import { View } from 'react-native';
import { Skeleton, type SkeletonBlock } from '@/components/state/Skeleton';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

const MENU = 47;

/** Grey bars in place of the department menu until it has loaded. */
const menuOutline = (): SkeletonBlock[] =>
  [0, 1, 2, 3, 4].map((at) => ({
    x: theme.layout.screenPadding + at * 76,
    y: 16,
    width: 56,
    height: 14,
    radius: 4,
  }));

/** Grey shapes in place of categories, a large banner and the first products. */
function outline(): SkeletonBlock[] {
  const { width } = theme.viewport;
  const padding = theme.layout.screenPadding;
  const wide = width - 2 * padding;
  const tile = wide / 5;
  const banner = wide * 0.77;
  const rail = 130 + banner + 32;
  return [
    ...[0, 1, 2, 3, 4].flatMap((at) => {
      const x = padding + at * (tile + 12);
      return [
        { x, y: 28, width: tile, height: tile, radius: tile / 2 },
        { x: x + tile * 0.2, y: 36 + tile, width: tile * 0.6, height: 10, radius: 3 },
      ];
    }),
    { x: padding, y: 130, width: wide, height: banner, radius: 8 },
    { x: padding, y: rail, width: 120, height: 18, radius: 4 },
    ...[0, 1, 2].map((at) => ({ x: padding + at * 156, y: rail + 36, width: 144, height: 204, radius: 8 })),
  ];
}

export function PageSkeleton({ hasMenu = false }: { hasMenu?: boolean }) {
  const page = outline();
  const below = page.map((block) => ({ ...block, y: block.y + MENU }));
  return (
    <View style={styles.page} testID="pageSkeleton">
      <Skeleton blocks={hasMenu ? [...menuOutline(), ...below] : page} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
}));
