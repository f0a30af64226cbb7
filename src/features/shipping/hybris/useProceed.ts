/*
 * Takes the shopper from the delivery step to payment. Typed input is added to the choice first,
 * then pending changes must settle, and only then is the choice checked against the terms of its
 * place. A valid choice becomes a payload, and the payment page opens with a function that sends
 * it. If that request fails, the function answers with another one that shows the message and
 * loads the times again. Settings are read through a ref, because much can change during the
 * waits.
 */
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { CartActions } from '@/features/cart/state/CartActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { Collector } from '@/features/storeLocator/models/Collector';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { RequestResult } from '@/store/request';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { canOpen, type Enter } from '../Entrance';
import { useGoingOn } from '../hooks/useGoingOn';
import {
  isAboutShipments,
  isCollected,
  MODE_CODES,
  mayProceed,
  slotIdOf,
  slotText,
} from '../models/deliveryChoice';
import { shippingEvents } from '../step/shippingEvents';
import type { DeliveryStep } from '../step/useDeliveryStep';
import { appointmentFields } from './appointmentFields';
import { requestFor } from './requestFor';
import type { ShippingParams } from './ShippingParams';
import { usesWallet } from './usesWallet';

interface Settings {
  /**
   * What the page passes in on each render. The functions are called while going on, not during
   * rendering.
   */
  navigation: AppNavigation;
  params: Partial<ShippingParams>;
  details: ShippingDetails;
  step: DeliveryStep;
  /** The open address form, if any: returns the address, or shows its errors. */
  typedAddress: () => Promise<Address | undefined> | undefined;
  /**
   * Resolves with undefined while the collector's details are incomplete, which stops the step.
   */
  typedCollector: () => Promise<Collector | undefined>;
  isDefaultStore: boolean;
  isLeftAtDoor: boolean;
  /** Shows articles that can't go to the chosen place. */
  onUnserviceable: () => void;
  onSlotMissing: () => void;
}

/** Continues to the payment. Waits for all changes to the cart, and sends the whole choice last. */
export function useProceed(settings: Settings) {
  // Going on awaits several times, and the page renders meanwhile. Values captured at the start
  // could be outdated, so they are fetched from here after a wait.
  const latest = useLatest(settings);
  const { dispatch, getState } = useStore<RootState>();

  /** Adds the typed address to the choice. Resolves with false while something is missing. */
  async function takeTyped(): Promise<boolean> {
    const { step, typedAddress, typedCollector } = latest.current;
    if (isCollected(step.keeper.get().choice)) {
      const collector = await typedCollector();
      // Only noted in the choice: the collector travels with the closing request, where requestFor
      // spreads it into the store's data.
      if (collector) step.keeper.note({ collector });
      return collector !== undefined;
    }
    const typing = typedAddress();
    // Without an open form there is nothing to add, and the address already chosen stands.
    if (!typing) return true;
    const address = await typing;
    return address !== undefined && step.takeTyped(address);
  }

  const withAppointment = (place: object) => {
    const { keeper, slots } = latest.current.step;
    // The appointment is spread last, so its fields win over fields of the same name in the place.
    return { ...place, ...appointmentFields(keeper.get().choice, slots.value) };
  };

  // Turns the action's callback into a promise. It resolves for failures too, so the caller must
  // look at the status. Wallet, speed and appointment are read when the request is sent, not when
  // the payload was built.
  const ask = (payload: ReturnType<typeof requestFor>) =>
    new Promise<RequestResult>((callback) => {
      const { ids, keeper } = latest.current.step;
      const walletSelected = usesWallet(getState(), latest.current.details.cart);
      const isOpt = ConfigHelper.isPaymentApiOptimize();
      const { isSameDay = false } = keeper.get().choice;
      // The payload's flag picks the action: collected orders send the store's data, deliveries
      // the address together with the same-day choice.
      const request = payload.isClickCollect
        ? CartActions.addClickCollect({
            ...ids,
            params: { walletSelected, isOpt },
            data: withAppointment(payload.clickCollectStore),
            callback,
          })
        : CartActions.getBillingDetails({
            ...ids,
            isOpt,
            walletSelected,
            address: withAppointment(payload.address),
            samedayDeliverySelected: isSameDay,
            callback,
          });
      dispatch(request);
    });

  // Resolves with true only when the slots are still loading. Stopping for any other reason, and
  // opening the payment, both give undefined.
  async function goOn(): Promise<boolean | undefined> {
    if (!(await takeTyped())) return;
    const { navigation, step, details, isDefaultStore } = latest.current;
    // After a failed change the shopper decides again, even when the payment page took longer to load.
    if (!(await step.keeper.settled())) return;
    // Settled is asked again because opening the page may take a while, in which the shopper can
    // start another change.
    if (!(await canOpen('PaymentScreen')) || !(await step.keeper.settled())) return;
    // If the shopper has left the step during the waits, the payment must not open over another
    // page.
    if (!navigation.isFocused()) return;
    const { choice } = step.keeper.get();
    // Read afresh, since the step taken before the waits still carries the slots of its own
    // render.
    const { terms, isLoading } = latest.current.step.slots;
    // Waits for delivery days and excluded articles of a newly typed area.
    if (isLoading) return true;
    // An area is enough for prices, but not for a delivery.
    const isAreaOnly = choice.mode === 'home' && !choice.address?.id && step.addresses.length > 0;
    // With two saved addresses and a home choice without an id, the shopper is told to select one.
    // With none saved, mayProceed decides.
    const answer = isAreaOnly ? 'checkOut:selectAddress' : mayProceed(choice, terms);
    if (answer !== true) {
      // The list of articles takes the place of the alert, so only one of them appears.
      if (terms.unserviceable.length > 0) latest.current.onUnserviceable();
      else AlertHelper.error({ message: I18nService.t(answer) });
      // Comes in addition to the message above, for answers that concern the shipments.
      if (isAboutShipments(answer)) latest.current.onSlotMissing();
      return;
    }
    const modeOfDelivery = MODE_CODES[choice.mode];
    shippingEvents.proceeded(details.cart, choice, latest.current.params, modeOfDelivery);
    startPerformanceTracking(`${PagePerfBreakPoints.SHIPPING_TO_PAYMENT}-${modeOfDelivery}`);
    // The default store is passed on only while isFodelEnabled is off; requestFor also drops it
    // for pickup points.
    const payload = requestFor(choice, isDefaultStore && !details.isFodelEnabled);
    // The payload is fixed here, but its request waits until the function is called. Undefined
    // means success; a returned function holds what to do after a failure.
    openPayment(async () => {
      const { status, message } = await ask(payload);
      if (status) return undefined;
      return () => {
        AlertHelper.error({ message });
        // Somebody else may have taken the chosen time.
        latest.current.step.slots.retry();
      };
    });
  }

  // Hands the request over as a route parameter, along with what the payment page needs to know of
  // the choice.
  function openPayment(enter: Enter): void {
    const { navigation, params, step, isLeftAtDoor } = latest.current;
    const { choice } = step.keeper.get();
    // May still be missing, for example where no place check was needed. The slot id is then
    // empty, and both flags taken from it are false.
    const { value: times } = step.slots;
    navigation.navigate('payment', {
      enter,
      modeOfDelivery: MODE_CODES[choice.mode],
      selectedSlotDetails: slotText(choice),
      slotId: times?.needsSlot ? slotIdOf(choice) : '',
      isFromBasket: params.isFromBasket ?? false,
      isLoggedInFromCart: params.isLoggedInFromCart ?? false,
      isLeaveAtDoorStepEnabled: isLeftAtDoor,
      showPrimaryPaymentMode: ExperimentSelector.isPrimaryPaymentModeShown(getState()),
      isReschedule: times?.isReschedule ?? false,
      isSelfAssembly: times?.liteAssemblyRequired ?? false,
    });
  }

  // The loading state goes along because goOn answers true while slots are loading, and has to run
  // again once they are there.
  return useGoingOn(goOn, settings.step.slots.isLoading);
}
