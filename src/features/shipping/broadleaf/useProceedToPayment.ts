import { isAddressComplete } from '@/features/address/book/isAddressComplete';
import { attempt } from '@/features/session/state/attempt';
import { findStore } from '@/features/storeLocator/storeList';
import type { Address } from '@/models/Address';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { type Enter, loadCodeOrAlert } from '../CheckoutStepGate';
import { useOpenPayment } from '../hooks/useOpenPayment';
import {
  explainDeliveryProblem,
  hasFormChanged,
  type ProceedSettings,
  submitOpenForm,
  useProceedOnceLoaded,
} from '../hooks/useProceedOnceLoaded';
import { type DeliveryChoice, isPickupChosen } from '../models/deliveryChoice';
import { shippingEvents } from '../step/shippingEvents';
import type { DeliveryStep } from '../step/useDeliveryStep';
import { buildPaymentParams } from './buildPaymentParams';
import { saveDefaultStore } from './saveDefaultStore';

interface Settings extends ProceedSettings {
  onIncomplete: (address: Address) => void;
}

/** Continues to the payment. The whole choice is sent again, after all earlier changes. */
export function useProceedToPayment(step: DeliveryStep, settings: Settings) {
  const navigation = useAppNavigation();
  const params = useParams<'shipping'>();
  const showPayment = useOpenPayment(() => {
    step.availability.retry();
    step.stores.retry();
  });

  function openPayment(choice: DeliveryChoice, enter: Enter): void {
    const { isLoggedInFromCart = false, preSelectedApplePay = false, skipShipping = false } = params;
    const deliveryParams = buildPaymentParams(choice, step.availability.isDayByPhone);
    startPerformanceTracking(`${PagePerfBreakPoints.SHIPPING_TO_PAYMENT}-${deliveryParams.modeOfDelivery}`);
    showPayment({
      ...deliveryParams,
      enter,
      skipShipping,
      isFromBasket: params.isFromBasket,
      isLoggedInFromCart,
      preSelectedApplePay,
    });
  }

  async function continueToPayment(): Promise<boolean | undefined> {
    const { choiceSync, availability, isVirtualCart, promise } = step;
    const isCollected = isVirtualCart || isPickupChosen(choiceSync.get().choice);
    const formValues = await submitOpenForm(settings, isCollected);
    if (!formValues) return;
    const { address } = formValues;
    if (address) step.markAsNew(address);
    if (address && availability.isChecked && address.regionAreaCode !== step.areaCode) {
      // Waits for delivery days and excluded articles before the payment.
      return step.chooseAddress(address);
    }
    // Stays chosen while the shopper adds what is missing.
    choiceSync.chooseWithoutSending(formValues);
    const choice = choiceSync.get().choice;
    if (!isVirtualCart) {
      const terms = {
        ...availability,
        stores: step.stores.stores,
        unserviceable: availability.unserviceable.map(({ sku }) => sku),
        isUnknown: availability.error !== '',
      };
      // The cart may have an unsaved address, which only the open form shows.
      const isAddressHidden = !address && !choice.address?.id;
      const shownChoice = isAddressHidden ? { ...choice, address: undefined } : choice;
      if (explainDeliveryProblem(shownChoice, terms, settings)) return;
      if (choice.mode === 'home' && choice.address?.id && !isAddressComplete(choice.address)) {
        settings.onIncomplete(choice.address);
        return;
      }
    }
    // After a failed change the shopper decides again.
    const isSettled = choiceSync.syncWithCart({ isModeEnough: true });
    if (!(await loadCodeOrAlert('PaymentScreen')) || !(await isSettled) || !navigation.isFocused()) return;
    // The shopper may still be typing, and presses again.
    if (await hasFormChanged(formValues, settings, isCollected)) return;
    // What was chosen meanwhile is checked first.
    if (choiceSync.get().choice !== choice) return true;
    openPayment(choice, async () => {
      // A refused change was undone and explained.
      if (!(await choiceSync.sendAndConfirm())) return () => {};
      const store = choice.mode === 'store' ? findStore(step.stores.stores, choice.storeCode) : undefined;
      const isNewDefault = step.isSignedIn && settings.isDefaultStore && store?.isDefault === false;
      // The payment doesn't wait for this.
      if (isNewDefault) attempt('The default store', () => saveDefaultStore(store));
      shippingEvents.trackProceed(choice, params, {
        isNewAddress: !step.isSignedIn || (choice.address !== undefined && step.isNew(choice.address)),
        deliveryDate: promise.deliveryEstimateMessage,
      });
      return undefined;
    });
  }

  return useProceedOnceLoaded(continueToPayment, step.availability.isLoading);
}
