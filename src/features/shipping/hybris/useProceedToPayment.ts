import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { CartActions } from '@/features/cart/state/CartActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { dispatchAndWait } from '@/store/dispatchAndWait';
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
import { getChosenSlotId, isPickupChosen, MODE_CODES, slotText } from '../models/deliveryChoice';
import { shippingEvents } from '../step/shippingEvents';
import type { DeliveryStep } from '../step/useDeliveryStep';
import { buildAppointmentFields } from './buildAppointmentFields';
import { buildDeliveryPayload } from './buildDeliveryPayload';
import { shouldPreselectWallet } from './shouldPreselectWallet';

interface Settings extends ProceedSettings {
  details: ShippingDetails;
  step: DeliveryStep;
}

/** Continues to the payment. Waits for all changes to the cart, and sends the whole choice last. */
export function useProceedToPayment(settings: Settings) {
  const navigation = useAppNavigation();
  const latest = useLatest({ ...settings, params: useParams<'shipping'>() });
  const { getState } = useStore<RootState>();
  const showPayment = useOpenPayment(settings.step.availability.retry);

  const sendDeliveryAndWallet = (payload: ReturnType<typeof buildDeliveryPayload>) =>
    dispatchAndWait((callback) => {
      const { details, step } = latest.current;
      const { choice } = step.choiceSync.get();
      const appointment = buildAppointmentFields(choice, step.availability.data);
      const walletSelected = shouldPreselectWallet(getState(), details.cart);
      const isOpt = ConfigHelper.isPaymentApiOptimize();
      return payload.isClickCollect
        ? CartActions.sendPickUpDetails({
            ...step.ids,
            params: { walletSelected, isOpt },
            data: { ...payload.clickCollectStore, ...appointment },
            callback,
          })
        : CartActions.sendDeliveryAddress({
            ...step.ids,
            isOpt,
            walletSelected,
            address: { ...payload.address, ...appointment },
            samedayDeliverySelected: choice.isSameDay ?? false,
            callback,
          });
    });

  async function continueToPayment(): Promise<boolean | undefined> {
    const isCollected = isPickupChosen(latest.current.step.choiceSync.get().choice);
    const formValues = await submitOpenForm(latest.current, isCollected);
    if (!formValues) return;
    const { step, details, isDefaultStore } = latest.current;
    const { address, ...otherValues } = formValues;
    if (address && !(await step.chooseTypedAddress(address))) return;
    step.choiceSync.chooseWithoutSending(otherValues);
    // After a failed change the shopper decides again, even when the payment page took longer to load.
    const isSettled = () => step.choiceSync.syncWithCart({ isModeEnough: true });
    if (!(await isSettled()) || !(await loadCodeOrAlert('PaymentScreen')) || !(await isSettled())) return;
    if (!navigation.isFocused()) return;
    const { choice } = step.choiceSync.get();
    // The shopper may still be typing, and presses again.
    if (await hasFormChanged(formValues, latest.current, isPickupChosen(choice))) return;
    const { terms, isLoading } = latest.current.step.availability;
    // Waits for delivery days and excluded articles of a newly typed area.
    if (isLoading) return true;
    if (explainDeliveryProblem(choice, terms, latest.current)) return;
    const modeOfDelivery = MODE_CODES[choice.mode];
    shippingEvents.trackProceed(details.cart, choice, latest.current.params, modeOfDelivery);
    startPerformanceTracking(`${PagePerfBreakPoints.SHIPPING_TO_PAYMENT}-${modeOfDelivery}`);
    const payload = buildDeliveryPayload(choice, isDefaultStore && !details.isFodelEnabled);
    openPayment(async () => {
      const { status, message } = await sendDeliveryAndWallet(payload);
      return status ? undefined : () => AlertHelper.error({ message });
    });
  }

  function openPayment(enter: Enter): void {
    const { params, step } = latest.current;
    const { choice } = step.choiceSync.get();
    const { data: slotData } = step.availability;
    showPayment({
      enter,
      modeOfDelivery: MODE_CODES[choice.mode],
      selectedSlotDetails: slotText(choice),
      slotId: slotData?.needsSlot ? getChosenSlotId(choice) : '',
      isFromBasket: params.isFromBasket ?? false,
      isLoggedInFromCart: params.isLoggedInFromCart ?? false,
      isLeaveAtDoorStepEnabled: choice.isLeftAtDoor ?? false,
      showPrimaryPaymentMode: ExperimentSelector.isPrimaryPaymentModeShown(getState()),
      isReschedule: slotData?.isReschedule ?? false,
      isSelfAssembly: slotData?.liteAssemblyRequired ?? false,
    });
  }

  return useProceedOnceLoaded(continueToPayment, settings.step.availability.isLoading);
}
