import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import type { Mover } from '@/navigation/mover';
import { navigateToLink } from '@/navigation/openLink';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { MenuBanner } from './menuContent';

const HEIGHT = 180;

interface ItemProps {
  bannerItem: MenuBanner;
  onBannerItemClick?: (banner: MenuBanner) => void;
}

/** A category's picture, half as wide as its row. */
function MenuBannerItem({ bannerItem, onBannerItemClick }: ItemProps) {
  return (
    <Touchable onPress={() => onBannerItemClick?.(bannerItem)} style={styles.item}>
      <Image
        uri={bannerItem.image}
        resizeMode="cover"
        width={theme.viewport.width / 2 - 20}
        height={HEIGHT}
        style={styles.picture}
      />
    </Touchable>
  );
}

export const MenuBanners = ({ banners, navigation }: { banners: MenuBanner[]; navigation: Mover }) => (
  <View style={styles.banners}>
    {banners.map((banner, at) => (
      <MenuBannerItem
        key={at}
        bannerItem={banner}
        onBannerItemClick={({ urlLink }) => urlLink && navigateToLink(urlLink, navigation)}
      />
    ))}
  </View>
);

const styles = createStyles(() => ({
  banners: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '50%', alignItems: 'center', paddingTop: 12 },
  picture: { borderRadius: 8 },
}));
