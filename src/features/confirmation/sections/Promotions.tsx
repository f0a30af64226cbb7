import { useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ScaledImage } from '@/components/image/ScaledImage';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { shopPage } from '@/config/presets/services';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { openPageLink } from '@/navigation/openLink';
import { type AppNavigation, useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Banner {
  name: string;
  title: TextKey;
  picture: () => string;
  open: (navigation: AppNavigation) => void;
}

const BANNERS: Banner[] = [
  {
    name: 'giftCardPromotion',
    title: 'checkOut:promotedGiftCards',
    picture: () => ConfigHelper.giftCardPromotionInThankyou().imageURL,
    open: (navigation) => navigation.navigate('giftCardListScreen'),
  },
  {
    name: 'scratchAndWin',
    title: 'checkOut:promotedScratchCard',
    picture: () => ConfigHelper.getThankYouScreenScratchBanner().imageURL,
    open: () =>
      openPageLink(shopPage(ConfigHelper.getCountryCode(), '/scratch-and-win')[ConfigHelper.getLanguage()]),
  },
];

const visibleBanners = (): Banner[] => BANNERS.filter(({ picture }) => Boolean(picture()));

export const hasPromotions = (): boolean => visibleBanners().length > 0;

/** The shop's offers after an order. */
export function Promotions() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const width = useWindowDimensions().width - 2 * theme.layout.screenPadding;
  return (
    <View style={styles.banners}>
      {visibleBanners().map(({ name, title, picture, open }) => (
        <Touchable key={name} onPress={() => open(navigation)} style={styles.promotion} testID={name}>
          <ScaledImage uri={picture()} width={width} style={styles.banner} />
          <Text textType="bold">{t(title)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  banners: { gap: 20, padding: layout.screenPadding, backgroundColor: colors.white },
  promotion: { gap: 8 },
  banner: { borderRadius: 10, overflow: 'hidden' },
}));
