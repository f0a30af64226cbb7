import { useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ScaledImage } from '@/components/image/ScaledImage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { shopPage } from '@/config/presets/services';
import { routeInStack } from '@/navigation/mover';
import { navigateToUrl } from '@/navigation/openLink';
import { RouteNames } from '@/navigation/RouteNames';
import { type AppNavigation, useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Banner {
  name: string;
  picture: () => string;
  open: (navigation: AppNavigation) => void;
}

const BANNERS: Banner[] = [
  {
    name: 'giftCardPromotion',
    picture: () => ConfigHelper.giftCardPromotionInThankyou().imageURL,
    open: (navigation) => navigation.navigate(routeInStack(RouteNames.giftCardListScreen, navigation)),
  },
  {
    name: 'scratchAndWin',
    picture: () => ConfigHelper.getThankYouScreenScratchBanner().imageURL,
    open: () =>
      navigateToUrl(shopPage(ConfigHelper.getCountryCode(), '/scratch-and-win')[ConfigHelper.getLanguage()]),
  },
];

const shown = (): Banner[] => BANNERS.filter(({ picture }) => Boolean(picture()));

export const hasPromotions = (): boolean => shown().length > 0;

/** What the shop has to offer after an order. */
export function Promotions() {
  const navigation = useAppNavigation();
  const width = useWindowDimensions().width - 2 * theme.layout.screenPadding;
  return (
    <View style={styles.banners}>
      {shown().map(({ name, picture, open }) => (
        <Touchable key={name} accessible={false} onPress={() => open(navigation)} testID={name}>
          <ScaledImage uri={picture()} width={width} style={styles.banner} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  banners: { gap: 12, padding: layout.screenPadding, backgroundColor: colors.white },
  banner: { borderRadius: 10, overflow: 'hidden' },
}));
