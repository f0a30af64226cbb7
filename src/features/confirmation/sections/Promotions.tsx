import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ScaledImage } from '@/components/image/ScaledImage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { type AppNavigation, useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

const giftCards = (): string => ConfigHelper.giftCardPromotionInThankyou().imageURL;

export const hasPromotions = (): boolean => giftCards() !== '';

const openGiftCards = (navigation: AppNavigation): void =>
  navigation.navigate(routeInStack(RouteNames.giftCardListScreen, navigation));

/** What the shop has to offer after an order. */
export function Promotions() {
  const navigation = useAppNavigation();
  return (
    <View style={styles.banners}>
      <Touchable accessible={false} onPress={() => openGiftCards(navigation)} testID="giftCardPromotion">
        <ScaledImage uri={giftCards()} />
      </Touchable>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  banners: { gap: 12, padding: layout.screenPadding, backgroundColor: colors.white },
}));
