import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { Collector } from '@/features/storeLocator/models/Collector';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import {
  type DeliveryChoice,
  type DeliveryTerms,
  findDeliveryProblem,
  isShownAtShipments,
} from '../models/deliveryChoice';

/** What the step gives to the function behind its button. */
export interface ProceedSettings {
  /** The open address form, if any: returns the address, or shows its errors. */
  submitAddressForm: () => Promise<Address | undefined> | undefined;
  submitCollectorForm: () => Promise<Collector | undefined>;
  /** True when the chosen store becomes the shopper's default. */
  isDefaultStore: boolean;
  /** Shows articles that can't go to the area, with the possible solutions. */
  onUnserviceable: () => void;
  onSlotMissing: () => void;
}

/** What the open form adds to the choice. Resolves with nothing while something is missing. */
export async function submitOpenForm(
  { submitAddressForm, submitCollectorForm }: ProceedSettings,
  isCollected: boolean,
): Promise<Partial<DeliveryChoice> | undefined> {
  if (isCollected) {
    const collector = await submitCollectorForm();
    return collector && { collector };
  }
  const submittedAddress = submitAddressForm();
  if (!submittedAddress) return {};
  const address = await submittedAddress;
  return address && { address };
}

/** True when the shopper has written on since the form gave `formValues`. A saved address closes it. */
export async function hasFormChanged(
  formValues: Partial<DeliveryChoice>,
  ...form: Parameters<typeof submitOpenForm>
): Promise<boolean> {
  const latestValues = await submitOpenForm(...form);
  return !latestValues || JSON.stringify({ ...formValues, ...latestValues }) !== JSON.stringify(formValues);
}

/** Tells the shopper what is missing or impossible in the chosen delivery. Returns false when nothing is. */
export function explainDeliveryProblem(
  choice: DeliveryChoice,
  terms: DeliveryTerms,
  { onUnserviceable, onSlotMissing }: ProceedSettings,
): boolean {
  const problem = findDeliveryProblem(choice, terms);
  if (!problem) return false;
  if (terms.unserviceable.length > 0) onUnserviceable();
  else AlertHelper.error({ message: I18nService.t(problem) });
  if (isShownAtShipments(problem)) onSlotMissing();
  return true;
}

/**
 * Runs `continueToPayment` when the shopper presses the step's button. Presses are ignored while one is running. When it
 * resolves with true, it needs data that is still loading, and runs again by itself once that has arrived.
 */
export function useProceedOnceLoaded(
  continueToPayment: () => Promise<boolean | undefined>,
  isLoading: boolean,
) {
  const latest = useLatest(continueToPayment);
  const [isBusy, setIsBusy] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  const isRunning = useRef(false);
  const [proceed] = useState(() => async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    setIsWaiting(false);
    try {
      setIsWaiting((await latest.current()) === true);
    } finally {
      // React may render at once, and then the next run begins here.
      isRunning.current = false;
      setIsBusy(false);
    }
  });
  const isDue = isWaiting && !isBusy && !isLoading;
  useEffect(() => {
    if (isDue) proceed();
  }, [isDue, proceed]);
  return { isBusy: isBusy || isWaiting, proceed };
}
