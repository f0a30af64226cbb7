import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { RetryNotice } from '@/components/state/RetryNotice';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CheckoutBar } from '@/features/cart/components/CheckoutBar';
import { FunnelMessage } from '@/features/cart/components/FunnelMessage';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import type { CartLine } from '@/features/cart/models/CartLine';
import { sectionsByConcept } from '@/features/cart/models/entrySections';
import { getRowsWithPayments } from '@/features/cart/models/getRowsWithPayments';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { useScrollToPart } from '@/features/content/scroll/useScrollToPart';
import { OvantiEarningsComponentBasket } from '@/features/loyalty/basket/OvantiEarningsComponentBasket';
import { WalletInBasket } from '@/features/ovantiPay/basket/WalletInBasket';
import { DataProcessingConsent } from '@/features/session/consent/DataProcessingConsent';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { basketEvents } from '../basketEvents';
import { DeliveryWaySheet } from '../checkout/DeliveryWaySheet';
import { useCheckout } from '../checkout/useCheckout';
import { BasketCodes } from '../codes/BasketCodes';
import { BasketList } from '../components/BasketList';
import { BasketSkeleton } from '../components/BasketSkeleton';
import { EmptyBasket } from '../components/EmptyBasket';
import { InstalmentOffers } from '../components/InstalmentOffers';
import { NationalAddressHint } from '../components/NationalAddressHint';
import { PayWithOvantiBasket } from '../components/PayWithOvantiBasket';
import { WaysToPay } from '../components/WaysToPay';
import { DeliveryCharges } from '../delivery/DeliveryCharges';
import { FreeDelivery } from '../delivery/FreeDelivery';
import { useDeliveryTerms } from '../delivery/useDeliveryTerms';
import { BasketHelp } from '../help/BasketHelp';
import { useBasket } from '../hooks/useBasket';
import { useBasketLines } from '../hooks/useBasketLines';
import { openLine } from '../lines/openLine';
import { RemovedItemsNote } from '../lines/RemovedItemsNote';
import { useForeignLines, useMarketingMessages } from '../lines/rootLines';
import { SoldOutLines } from '../lines/SoldOutLines';
import { useFastDeliveryOfLines } from '../lines/useFastDeliveryOfLines';
import { AfterBasket } from '../rails/AfterBasket';

const NONE: readonly CartLine[] = [];

export function BasketScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { basket, isLoading, error, isLoaded, load } = useBasket();
  const lines = useBasketLines();
  const [isOnSoldOut, setOnSoldOut] = useState(false);
  const [isDividing, setDividing] = useState(false);
  const checkout = useCheckout(navigation, {
    onSoldOut: () => setOnSoldOut(true),
    onDivision: () => setDividing(true),
  });
  const terms = useDeliveryTerms();
  useMarketingMessages(basket?.entries ?? NONE);
  const isFast = useFastDeliveryOfLines(basket?.entries ?? NONE);
  useForeignLines(basket);
  const [isOnCharges, setOnCharges] = useState(false);
  const { page, place, show } = useScrollToPart();
  const [hasFillers, setHasFillers] = useState(false);
  const fillersPlace = useCallback(
    (view: View | null) => {
      place.current = view;
      setHasFillers(view !== null);
    },
    [place],
  );
  const openCharges = () => {
    if (basket) basketEvents.trackChargesOpened(basket);
    setOnCharges(true);
  };

  // Without its terms, Hybris shops don't list a delivery that costs nothing.
  const isFreeListed = !isHybris || terms.length > 0;
  const rows = basket
    ? getRowsWithPayments(basket).filter((row) => isFreeListed || !row.isDelivery || row.amount !== 0)
    : [];
  // The back end may price the delivery only at the checkout. Until then, the note would contradict the one above.
  const isDeliveryFree = terms.length > 0 && terms.every(({ missingAmount }) => missingAmount === 0);
  if (!isHybris && isDeliveryFree) rows[0].description = '';

  const isEmpty = !basket || basket.entries.length === 0;
  const pieces = isEmpty ? '' : ` (${basket.totalUnitCount})`;
  const shop = () => navigation.navigate('homeStack', { screen: 'home' });
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <DataProcessingConsent page="basket" />
      <NavToolbar title={t('screenTitle:Basket') + pieces} renderRight={(ink) => <BasketHelp ink={ink} />} />
      {basket && <RemovedItemsNote cart={basket} />}
      <View style={styles.content}>
        <StateAwareComponent
          error={basket || isLoading ? '' : error}
          onErrorPress={load}
          loading={!isLoaded || (!basket && isLoading)}
          renderLoading={<BasketSkeleton />}
          empty={isEmpty}
          renderEmpty={<EmptyBasket onShopPress={shop} />}
          renderComponent={
            basket && (
              <ScrollView {...page} style={styles.ground} contentContainerStyle={styles.cards}>
                {error !== '' && <RetryNotice text={error} onRetryPress={load} />}
                <FunnelMessage page="basketPage" />
                <NationalAddressHint />
                <SoldOutLines cart={basket} isOpen={isOnSoldOut} setOpen={setOnSoldOut} />
                <FreeDelivery terms={terms} onSuggestionsPress={hasFillers ? show : undefined} />
                <BasketList
                  data={sectionsByConcept(basket.entries)}
                  pending={lines.pending}
                  pendingQuantities={lines.pendingQuantities}
                  isFast={isFast}
                  onQuantityChange={lines.setQuantity}
                  onRemovePress={lines.remove}
                  onSavePress={lines.save}
                  onUndoPress={lines.undo}
                  onProductPress={openLine}
                />
                {basket.isVoucherCardVisible && <BasketCodes cart={basket} />}
                <OrderSummary
                  rows={rows}
                  total={basket.totalPrice.value}
                  isChanging={lines.isChanging}
                  onDeliveryInfoPress={terms.length > 0 ? openCharges : undefined}
                />
                <PayWithOvantiBasket cart={basket} isChanging={lines.isChanging} />
                <InstalmentOffers cart={basket} />
                <WaysToPay cart={basket} />
                <WalletInBasket
                  basketValue={basket.totalPrice.value}
                  funds={basket.availableWalletFundAmount.value}
                  redeemable={basket.walletMaxRedeemableAmount.value}
                  isWalletUsed={getTendersAndCodes(basket).some(({ kind }) => kind === 'wallet')}
                  cashback={basket.totalCashback}
                />
                <OvantiEarningsComponentBasket
                  points={basket.totalLoyaltyPoints}
                  worth={basket.goodsWorth}
                  threshold={basket.thresholdValueForQualifyingTrxn}
                />
                <AfterBasket fillersPlace={fillersPlace} />
              </ScrollView>
            )
          }
        />
      </View>
      <DeliveryCharges isOpen={isOnCharges} terms={terms} onClose={() => setOnCharges(false)} />
      {basket && (
        <DeliveryWaySheet
          lines={basket.entries}
          isOpen={isDividing}
          onClose={() => setDividing(false)}
          onChosen={checkout.checkOutBy}
        />
      )}
      {!isEmpty && (
        <CheckoutBar
          total={basket.totalPrice.value}
          note={ConfigHelper.isConceptVoltari() ? t('checkOut:smartpayCharges') : undefined}
          isChanging={lines.isChanging}
          isReady={lines.isReady(basket)}
          isBusy={checkout.isBusy}
          design={checkout.design}
          onCheckoutPress={checkout.onCheckoutPress}
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  ground: { backgroundColor: colors.screenBackgroundColor },
  cards: { gap: 8, paddingBottom: 16 },
}));
