import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { useBroughtUp } from '../scroll/pageScroll';
import { BannerTile } from './BannerTile';
import { GAP, layoutOf } from './bannerLayout';
import { inkOn } from './inkOn';
import { Section } from './Section';
import { TrendingCarousel } from './TrendingCarousel';

/** Less than this is seen without moving the page. */
const LOW = 100;

/** Banners of which some open a carousel of their own below them, and close it again. */
export function ExpandingBanners(props: WidgetProps) {
  const { component, verticalSlotIndex: slot } = props;
  const { trendingBanners, backGroundColor } = component;
  const [selectedItem, setSelectedItem] = useState<Banner>();
  const frame = useRef<View>(null);
  const [isTall, setTall] = useState(false);
  // Another banner of the same row leaves the page where the shopper has it.
  useBroughtUp(frame, selectedItem !== undefined && isTall);
  const { width } = layoutOf(component, usePage().width);
  if (trendingBanners.length === 0) return null;

  const toggle = (banner: Banner) => setSelectedItem(banner === selectedItem ? undefined : banner);
  const content = selectedItem?.trendingCarousel;
  return (
    <View ref={frame}>
      <Section component={component} backgroundColor={backGroundColor}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {trendingBanners.map((banner, index) => (
            <BannerTile
              key={`${banner.name}-${index}`}
              banner={banner}
              place={{ kind: 'list', slot, index, row: 0 }}
              width={width}
              onToggle={banner.trendingCarousel ? toggle : undefined}
              isOpen={banner === selectedItem}
            />
          ))}
        </ScrollView>
        {content && (
          <View
            onLayout={({ nativeEvent }) => setTall((was) => was || nativeEvent.layout.height > LOW)}
            style={{ backgroundColor: selectedItem.selectedBannerBackgroundColor }}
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

const styles = createStyles(({ layout }) => ({ row: { gap: GAP, paddingHorizontal: layout.screenPadding } }));
