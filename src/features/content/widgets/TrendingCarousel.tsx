import { useMemo } from 'react';
import { View } from 'react-native';
import { SideRow } from '@/components/list/SideRow';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import type { BannerPlace } from '../report/bannerFacts';
import { BannerTile } from './BannerTile';
import { GAP, getMatrixFrom, isFullWidth, layoutOf } from './bannerLayout';
import { inkOn } from './inkOn';
import { Section } from './Section';
import { useShownBanners } from './saleTimer';

interface PlacedBanner {
  banner: Banner;
  place: BannerPlace;
}

interface Props extends WidgetProps {
  /** Colour of the banners' names, over the ground of the banner that opened them. */
  titleColor?: string;
}

const keyOf = ({ banner }: PlacedBanner, at: number) => `${banner.name}-${at}`;

/** Banners in rows below each other, or side by side in one row. */
export function TrendingCarousel({ component, verticalSlotIndex: slot, titleColor }: Props) {
  const { categoryBanners, trendingBanners, backGroundColor } = component;
  const banners = useShownBanners(categoryBanners.length > 0 ? categoryBanners : trendingBanners);
  const page = usePage();
  const { isGrid, columns, width, isSmall } = layoutOf(component, page.width);
  const placedBanners = useMemo(
    () =>
      banners.map(
        (banner, index): PlacedBanner => ({
          banner,
          place: {
            kind: banners.length === 1 ? 'single' : 'list',
            slot,
            index,
            row: isGrid ? Math.floor(index / columns) : index,
          },
        }),
      ),
    [banners, slot, isGrid, columns],
  );
  if (banners.length === 0) return null;

  const isWide = banners.length === 1 && isFullWidth(component, page);
  const ink = titleColor || inkOn(backGroundColor);
  const tile = ({ banner, place }: PlacedBanner) => (
    <BannerTile
      banner={banner}
      place={place}
      width={isWide ? (page.width ?? theme.viewport.width) : width}
      isSmall={isSmall}
      isFlush={isWide}
      rowStart={banners[0]}
      titleColor={ink}
    />
  );
  return (
    <Section component={component} backgroundColor={backGroundColor} ink={ink}>
      {isWide ? (
        tile(placedBanners[0])
      ) : isGrid ? (
        <View style={styles.grid}>
          {getMatrixFrom(placedBanners, columns).map((group, at) => (
            <View key={at} style={styles.gridRow}>
              {group.map((item, column) => (
                <View key={keyOf(item, column)}>{tile(item)}</View>
              ))}
            </View>
          ))}
        </View>
      ) : (
        <SideRow items={placedBanners} keyOf={keyOf} renderItem={tile} itemWidth={width} gap={GAP} />
      )}
    </Section>
  );
}

const styles = createStyles(({ layout }) => ({
  grid: { gap: 20, paddingHorizontal: layout.screenPadding },
  gridRow: { flexDirection: 'row', gap: GAP },
}));
