import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { CheckoutBar } from '@/features/cart/components/CheckoutBar';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { UpsellTierProgressHeader } from '@/features/loyalty/basket/UpsellTierProgressHeader';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { tierEventFacts } from '@/features/loyalty/tierEventFacts';
import { OUT_OF_STOCK } from '@/features/orders/paymentFailures';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useTranslation } from '@/i18n/useTranslation';
import { copyWith } from '@/models/model';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { useCheckout } from '../checkout/useCheckout';
import { railEvents } from '../rails/railEvents';
import { basketList, youMayAlsoLikeEvents } from '../rails/railTile';

/** The page between basket and checkout with products that would make the order count for the member's tier. */
export function BasketUpsellScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const basket = useSelector(CartSelector.getBasketData);
  const loadedRail = useSelector(RailSelector.upsellRecommendation);
  const pendingPurchases = useSelector(LoyaltySelector.loyalty)?.pendingTranxCount;
  // Problems with lines are shown in the basket, where they can be solved.
  const checkout = useCheckout(navigation, {
    isFromUpsell: true,
    onSoldOut: () => navigation.returnWith<'basket'>({ errorMessageCode: OUT_OF_STOCK }),
    onDivision: () => navigation.returnWith<'basket'>({ isCheckingOut: true }),
  });
  const { add, sheet } = useQuickAdd(basketList, {
    isOffered: true,
    isRecommended: true,
    onAdded: railEvents.trackUpsellAdd,
  });
  const rail = useMemo(
    () =>
      loadedRail &&
      copyWith(loadedRail, {
        title: t('checkOut:recommendedProducts'),
        products: [...loadedRail.products].sort((one, other) => one.priceValue - other.priceValue),
      }),
    [loadedRail, t],
  );
  if (!basket) return null;

  const addRecommended = (product: SearchProduct) => {
    AnalyticsServiceHelper.trackGa4CustomEvent('upsell_popup_clicked', {
      ...tierEventFacts(),
      basket_value: basket.subTotal.value,
      upsell_type: pendingPurchases === 0 ? 'tier_upgrade' : 'tier_purchase',
      // Broadleaf reports an add under the checkout button's name.
      button_clicked: isHybris ? 'add_to_basket' : 'proceed_to_checkout',
    });
    add?.(product);
  };
  return (
    <ToolbarPage title={t('checkOut:almostThere')}>
      <ScrollView style={styles.content} bounces={false} showsVerticalScrollIndicator={false}>
        <UpsellTierProgressHeader
          worth={basket.goodsWorth}
          threshold={basket.thresholdValueForQualifyingTrxn}
        />
        <RecommendationRail
          rail={rail}
          events={youMayAlsoLikeEvents}
          onProductPress={(product) => openProduct(tileFacts(product), { from: 'upsell' })}
          onAddPress={addRecommended}
        />
      </ScrollView>
      <CheckoutBar
        total={basket.totalPrice.value}
        isChanging={false}
        isReady
        isBusy={checkout.isBusy}
        design={checkout.design}
        onCheckoutPress={checkout.onCheckoutPress}
      />
      {sheet}
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors }) => ({
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
