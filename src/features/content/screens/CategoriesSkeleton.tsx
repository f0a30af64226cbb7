import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/components/state/Skeleton';
import { theme } from '@/theme/theme';
import { SIDE_BAR_WIDTH } from '../menu/DepartmentSideBar';

const GAP = 12;
const ROWS = [0, 1, 2];

/** A banner and categories, three in a row, beside the departments. */
export function CategoriesSkeleton() {
  const x = theme.layout.screenPadding;
  const whole = theme.viewport.width - SIDE_BAR_WIDTH;
  const width = whole - 2 * x;
  const tile = (width - 2 * GAP) / 3;
  const banner = width * 0.56;
  return (
    <View style={styles.page} testID="categoriesSkeleton">
      <Skeleton
        width={whole}
        blocks={[
          { x, y: 28, width, height: banner, radius: 8 },
          { x, y: banner + 60, width: width / 3, height: 18, radius: 4 },
          ...ROWS.flatMap((row) =>
            ROWS.map((at) => ({
              x: x + at * (tile + GAP),
              y: banner + 98 + row * (tile + 48),
              width: tile,
              height: tile,
              radius: 8,
            })),
          ),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
