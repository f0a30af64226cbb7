import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { BannerTile } from './BannerTile';
import { GAP, layoutOf } from './bannerLayout';
import { Section } from './Section';
import { TrendingCarousel } from './TrendingCarousel';

/** Banners of which some open a carousel of their own below them, and close it again. */
export function ExpandingBanners(props: WidgetProps) {
  const { component, verticalSlotIndex: slot } = props;
  const { trendingBanners, backGroundColor } = component;
  const [selectedItem, setSelectedItem] = useState<Banner>();
  const { width } = layoutOf(component, usePage().width);
  if (trendingBanners.length === 0) return null;

  const toggle = (banner: Banner) => setSelectedItem(banner === selectedItem ? undefined : banner);
  const content = selectedItem?.trendingCarousel;
  return (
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
        <View style={{ backgroundColor: selectedItem.selectedBannerBackgroundColor }}>
          <TrendingCarousel {...props} component={content} />
        </View>
      )}
    </Section>
  );
}

const styles = createStyles(({ layout }) => ({ row: { gap: GAP, paddingHorizontal: layout.screenPadding } }));
