/*
 * Lays out a component's banners inside a Section, either as rows of a grid or as one strip that
 * scrolls sideways. The layout computed from the component decides between the two and gives the
 * width of the tiles, which are built the same way for both.
 */
import { ScrollView, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { WidgetProps } from '../renderer/Widget';
import { BannerTile } from './BannerTile';
import { GAP, getMatrixFrom, layoutOf } from './bannerLayout';
import { Section } from './Section';

/** Banners in rows below each other, or side by side in one row. */
export function TrendingCarousel({ component }: WidgetProps) {
  const { categoryBanners, trendingBanners, backGroundColor } = component;
  // The lists are never mixed: the second one counts only if the first is empty.
  const banners = categoryBanners.length > 0 ? categoryBanners : trendingBanners;
  if (banners.length === 0) return null;

  const { isGrid, columns, width, isSmall } = layoutOf(component);
  // Names may repeat, so the position is part of the key: two banners called "Sale" become
  // "Sale-0" and "Sale-1".
  const tiles = (group: typeof banners) =>
    group.map((banner, at) => (
      <BannerTile key={`${banner.name}-${at}`} banner={banner} width={width} isSmall={isSmall} />
    ));
  return (
    <Section component={component} backgroundColor={backGroundColor}>
      {isGrid ? (
        getMatrixFrom(banners, columns).map((group, at) => (
          <View key={at} style={styles.gridRow}>
            {tiles(group)}
          </View>
        ))
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {tiles(banners)}
        </ScrollView>
      )}
    </Section>
  );
}

const styles = createStyles(({ layout }) => ({
  gridRow: { flexDirection: 'row', gap: GAP, paddingHorizontal: layout.screenPadding, paddingBottom: 20 },
  strip: { gap: GAP, paddingHorizontal: layout.screenPadding },
}));
