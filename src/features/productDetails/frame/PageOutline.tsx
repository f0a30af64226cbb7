import { Skeleton, type SkeletonBlock } from '@/components/state/Skeleton';
import { theme } from '@/theme/theme';

interface Props {
  /** True when name and price are shown already. */
  hasTitle: boolean;
}

/** Grey bars in place of what is still loading. */
export function PageOutline({ hasTitle }: Props) {
  const width = theme.viewport.width - 2 * theme.layout.screenPadding;
  const line = (y: number, share: number, height = 14): SkeletonBlock => ({
    x: 0,
    y,
    width: width * share,
    height,
    radius: 4,
  });
  const title = hasTitle ? [] : [line(0, 0.3), line(26, 0.85, 18), line(60, 0.4, 24)];
  const top = hasTitle ? 0 : 116;
  const swatches = [0, 1, 2, 3].map((place) => ({
    x: place * 58,
    y: top + 28,
    width: 50,
    height: 50,
    radius: 25,
  }));
  const chips = [0, 1, 2, 3, 4].map((place) => ({
    x: place * 56,
    y: top + 140,
    width: 48,
    height: 44,
    radius: 6,
  }));
  return (
    <Skeleton
      blocks={[...title, line(top, 0.3), ...swatches, line(top + 112, 0.2), ...chips, line(top + 216, 1, 96)]}
      width={width}
      height={top + 320}
      testID="productOutline"
    />
  );
}
