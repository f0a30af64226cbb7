import { useRef, useState } from 'react';
import { View } from 'react-native';
import { prefersLessMotion } from '@/components/motion/motion';
import { Drawing } from '@/platform/Drawing';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { useBroughtUp } from '../scroll/pageScroll';
import { BannerTile } from './BannerTile';
import { GAP, layoutOf } from './bannerLayout';
import { inkOn } from './inkOn';
import { Section } from './Section';
import { useShownBanners } from './saleTimer';
import { TrendingCarousel } from './TrendingCarousel';

/** Less than this is seen without moving the page. */
const LOW = 100;

/** Banners of which some open a carousel of their own below them, and close it again. */
export function ExpandingBanners(props: WidgetProps) {
  const { component, verticalSlotIndex: slot } = props;
  const { backGroundColor } = component;
  const banners = useShownBanners(component.trendingBanners);
  // A refreshed page has new banners in the same places.
  const [selected, setSelected] = useState<number>();
  const selectedItem = selected === undefined ? undefined : banners[selected];
  const frame = useRef<View>(null);
  const [isTall, setTall] = useState(false);
  // Opening another banner of the same row doesn't scroll the page.
  useBroughtUp(frame, selectedItem !== undefined && isTall);
  const row = useRef<ScrollView>(null);
  const { width: pageWidth = theme.viewport.width } = usePage();
  const { width } = layoutOf(component, pageWidth);
  if (banners.length === 0) return null;

  /** Scrolls the row until the banner is in the middle. */
  function bringToMiddle(index: number): void {
    const step = width + GAP;
    const margin = theme.layout.screenPadding;
    const furthest = 2 * margin + banners.length * step - GAP - pageWidth;
    if (furthest <= 0) return;
    const middle = margin + index * step - (pageWidth - width) / 2;
    const x = Drawing.scrollTo(Math.max(0, Math.min(middle, furthest)), furthest);
    row.current?.scrollTo({ x, animated: !prefersLessMotion() });
  }
  function toggle(banner: Banner): void {
    const index = banners.indexOf(banner);
    bringToMiddle(index);
    setSelected(index === selected ? undefined : index);
  }
  const content = selectedItem?.trendingCarousel;
  return (
    <View ref={frame}>
      <Section component={component} backgroundColor={backGroundColor}>
        <ScrollView
          ref={row}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={Drawing.sideRow}
          contentContainerStyle={styles.row}
        >
          {banners.map((banner, index) => (
            <BannerTile
              key={`${banner.name}-${index}`}
              banner={banner}
              place={{ kind: 'list', slot, index, row: 0 }}
              width={width}
              onToggle={banner.trendingCarousel?.trendingBanners.length ? toggle : undefined}
              isOpen={index === selected}
            />
          ))}
        </ScrollView>
        {content && (
          <View
            onLayout={({ nativeEvent }) => setTall((was) => was || nativeEvent.layout.height > LOW)}
            style={[styles.opened, { backgroundColor: selectedItem.selectedBannerBackgroundColor }]}
            testID="carouselLayoutCMS"
          >
            <TrendingCarousel
              {...props}
              component={content}
              titleColor={selectedItem.bannerTitleColor || inkOn(selectedItem.selectedBannerBackgroundColor)}
            />
          </View>
        )}
      </Section>
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  row: { gap: GAP, paddingHorizontal: layout.screenPadding },
  opened: { marginTop: 12, paddingBottom: 20 },
}));
