/*
 * Draws the delivery step and joins its hooks: useDeliveryStep holds the choice and the delivery
 * times, usePlaceScreens leads to the screens for places, useUnserviceable runs the sheet of
 * undeliverable articles, and usePayment takes the shopper on. Presses in the sections change the
 * step, whose new choice flows back into all of them. The home half and the collecting half are
 * both mounted, and the mode only decides which one is visible. What is typed stays inside the two
 * forms until payment asks for it through their refs.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { AddressFormHandle } from '@/features/address/form/AddressForm';
import { CheckoutBar } from '@/features/cart/components/CheckoutBar';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { AppointmentView } from '../components/AppointmentView';
import { CollectorForm, type CollectorFormHandle } from '../components/CollectorForm';
import { DeliveryModes } from '../components/DeliveryModes';
import { ProductsNotAvailableModal } from '../components/ProductsNotAvailableModal';
import { StepCard } from '../components/StepCard';
import { isCollected, slotOf } from '../models/deliveryChoice';
import type { ShippingParams } from '../models/ShippingParams';
import { CollectSection } from './CollectSection';
import { HomeSection } from './HomeSection';
import { modesOf } from './initialChoice';
import { modePrices } from './modePrices';
import { ShipmentSection } from './ShipmentSection';
import { useDeliveryStep } from './useDeliveryStep';
import { usePayment } from './usePayment';
import { usePlaceScreens } from './usePlaceScreens';
import { useUnserviceable } from './useUnserviceable';

interface Props {
  details: ShippingDetails;
  reload: () => Promise<void>;
}

/**
 * iOS has cards in any case; on other platforms one of the two flags is enough. The result is
 * negated for asRows, so rows appear only where both flags are off and the platform isn't iOS.
 */
const areOptionsCards = ({ isFodelEnabled }: ShippingDetails): boolean =>
  PlatformUtils.isIOS() || isFodelEnabled || ConfigHelper.isNewAndroidViewEnabled();

/** How the order comes, what that costs, and the way on to payment. */
export function DeliveryStepView({ details, reload }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const params = useParams<ShippingParams>();
  // The parameter may be absent, and then the step counts as not opened from the basket.
  const isFromBasket = params.isFromBasket ?? false;
  const step = useDeliveryStep(details, isFromBasket);
  const { choice, slots } = step;
  // Decides which half is hidden and whether the sheet of unavailable products speaks of a store
  // or of an area.
  const isPickUp = isCollected(choice);

  // Both refs stay filled while the shopper switches modes, because neither form is unmounted.
  // Rendering just the visible half would set the other ref to null and lose its text.
  const addressForm = useRef<AddressFormHandle>(null);
  const collectorForm = useRef<CollectorFormHandle>(null);
  // False until CollectorForm reports valid input, so the pick-up appointment can't appear before
  // that.
  const [hasCollector, setHasCollector] = useState(false);
  // Starts switched on, so a store counts as the default one unless the shopper turns it off. In
  // the delivery payload it has an effect in mode 'store' only.
  const [isDefaultStore, setIsDefaultStore] = useState(true);
  const [isLeftAtDoor, setIsLeftAtDoor] = useState(false);

  const places = usePlaceScreens({ details, step, navigation });
  // Has to stand before usePayment, which is given its open function to show the sheet when
  // articles stand in the way.
  const unserviceable = useUnserviceable({
    details,
    isFromBasket,
    codes: slots.terms.unserviceable,
    reload,
  });
  const payment = usePayment({
    navigation,
    params,
    details,
    step,
    // Handed over as functions, not as values: the refs are still null during the first render,
    // and the text has to be read at the moment of the call.
    typedAddress: () => addressForm.current?.submit(),
    // The async wrapper gives the caller a promise even when the form isn't there; it then
    // resolves to undefined.
    typedCollector: async () => collectorForm.current?.submit(),
    isDefaultStore,
    isLeftAtDoor,
    onUnserviceable: unserviceable.open,
  });

  // The pick-up appointment needs four things at once: mode 'store', details that require a slot,
  // a store code and a valid collector. With mode 'point', for example, it stays away even if the
  // other three hold.
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.cards}
      >
        <StepCard title={t('checkOut:selectShippingMethod')}>
          <DeliveryModes
            modes={modesOf(details)}
            chosen={choice.mode}
            notes={modePrices(details)}
            asRows={!areOptionsCards(details)}
            onChoose={step.chooseMode}
          />
        </StepCard>
        {/* What is typed in either of them stays while the other is looked at. */}
        <View style={[styles.cards, isPickUp && styles.hidden]}>
          <HomeSection
            details={details}
            step={step}
            form={addressForm}
            isLeftAtDoor={isLeftAtDoor}
            onLeaveAtDoorPress={() => setIsLeftAtDoor(!isLeftAtDoor)}
            onAddAddressPress={places.addAddress}
            onEditAddressPress={places.editAddress}
          />
          <ShipmentSection details={details} step={step} />
        </View>
        <View style={[styles.cards, !isPickUp && styles.hidden]}>
          <CollectSection
            details={details}
            step={step}
            isDefaultStore={isDefaultStore}
            onDefaultPress={() => setIsDefaultStore(!isDefaultStore)}
            onChooseStorePress={places.chooseStore}
            onChoosePointPress={places.choosePoint}
          />
          <CollectorForm ref={collectorForm} collector={choice.collector} onValidChange={setHasCollector} />
          {choice.mode === 'store' &&
            details.clickCollectSlotRequired &&
            choice.storeCode &&
            hasCollector && (
              <StepCard title={t('checkOut:schedulePickup')}>
                <AppointmentView
                  isPickUp
                  days={slots.value?.days ?? []}
                  slot={slotOf(choice)}
                  isReschedule={slots.value?.isReschedule}
                  isCourier={slots.value?.courierDelivery}
                  isLoading={slots.isLoading}
                  error={slots.error}
                  onRetryPress={slots.retry}
                  onValueSelect={step.chooseSlot}
                />
              </StepCard>
            )}
        </View>
        <OrderSummary
          rows={details.cart.orderSubTotalSummaryShipping}
          total={details.cart.totalPrice.value}
          isChanging={step.isChanging}
        />
      </ScrollView>
      <CheckoutBar
        title={t('checkOut:proceedToPayment')}
        total={details.cart.totalPrice.value}
        isChanging={step.isChanging}
        isReady={!slots.isLoading}
        isBusy={payment.isBusy}
        onCheckoutPress={payment.proceed}
      />
      <ProductsNotAvailableModal
        data={unserviceable.items}
        isVisible={unserviceable.isOpen}
        title={t(
          isPickUp
            ? 'checkOut:theseProductsNotAvailableInSelectedStore'
            : 'checkOut:theseProductsNotAvailableInYourArea',
        )}
        description={t('checkOut:pleaseChangeAreaOrRemoveItemsToContinue')}
        changeButtonText={t(isPickUp ? 'checkOut:changeStore' : 'checkOut:changeArea')}
        loading={unserviceable.isRemoving}
        onCloseModal={unserviceable.close}
        onDeleteProduct={unserviceable.remove}
        onChangeAreaPress={unserviceable.changePlace}
      />
    </>
  );
}

/**
 * With display none a half takes up no room but stays mounted, which keeps its form state and its
 * ref alive.
 */
const styles = createStyles(() => ({
  cards: { gap: 8 },
  hidden: { display: 'none' },
}));
