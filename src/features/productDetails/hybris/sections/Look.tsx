import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { LookList } from '../../components/LookList';
import type { PageFacts } from '../pageFacts';

/** What goes with it, and the page where it can be had together. */
export function Look({ page, product, mark, navigation }: PageFacts) {
  const { t } = useTranslation();
  const openWhole = () =>
    navigation.push(routeInStack(RouteNames.searchPreCheckout, navigation), { code: product.code });
  return (
    <View onLayout={mark('look')}>
      <LookList {...page.look} isBusy={page.isLoading} onItemPress={page.moves.openTile} />
      {page.look.items.length > 1 && (
        <Button
          type="link"
          title={t('discovery:seeWholeLook')}
          onPress={openWhole}
          textClassName="checkout:ctaText"
          testIdButton="btnWholeLook"
        />
      )}
      {page.pieceSheet}
    </View>
  );
}
