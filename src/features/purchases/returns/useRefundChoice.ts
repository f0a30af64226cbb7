import { useCallback, useEffect, useRef, useState } from 'react';
import { useBusyPress } from '@/components/button/useBusyPress';
import { ConfigHelper } from '@/config/ConfigHelper';
import { orderRequests } from '@/features/orders/returns/orderRequests';
import {
  type OrderRefundDestinationDetails,
  optionForMode,
  REFUND_ANYWHERE,
  REFUND_TO_WALLET,
  sourceOption,
  walletOption,
} from '@/features/orders/returns/RefundDestination';
import type { ReturnRequest } from '@/features/orders/returns/ReturnServiceTypes';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { refundEvents } from './refundEvents';
import { reportExperimentClick } from './reportExperimentClick';
import { useReturnEnd } from './useReturnEnd';
import { useWalletLookUp } from './useWalletLookUp';
import { walletState } from './walletRules';

/** The return without the destination of its refund, and the possible destinations. */
export interface RefundParams {
  request: ReturnRequest;
  options: OrderRefundDestinationDetails;
}

/** Lets the shopper choose the destination of a refund, and sends the return. */
export function useRefundChoice({ request, options }: RefundParams) {
  const navigation = useAppNavigation();
  const finishReturn = useReturnEnd(request.order, true);
  const [details, setDetails] = useState<OrderRefundDestinationDetails | undefined>(options);
  const [hasFailed, setFailed] = useState(false);
  const [chosenMode, setChosenMode] = useState<string>();
  const [isActivating, setActivating] = useState(false);

  const wallet = details ? walletOption(details) : undefined;
  const source = details ? sourceOption(details) : undefined;
  const { lookUpResult, isLookingUp, isSettled } = useWalletLookUp(details);
  const membership = details?.loyaltyStatus ?? '';
  const state = walletState({ membership, lookUpResult, hasOption: wallet !== undefined });
  const isWalletOffered = isHybris || ConfigHelper.isMyAccountOvantiPayEnabled();
  const isWalletOpen = isWalletOffered && state === 'open' && details !== undefined && !isLookingUp;
  // Cash can't be refunded in cash. Without a wallet it becomes store credit.
  const isCreditNamed = details?.refundOptions.some((option) => option.mode === REFUND_ANYWHERE);
  const hasWallet = isWalletOpen && details.ovantiUser;
  const isUnlisted = details?.refundOptions.length === 0;
  const hasCredit = (!source || isUnlisted) && !isLookingUp && (isCreditNamed || !hasWallet);
  // The wallet is preselected if the settings say so and it is available.
  const defaultMode =
    isHybris && isWalletOpen && ConfigHelper.isOvantiPayDefaultRefund() ? REFUND_TO_WALLET : '';
  const selectedMode = chosenMode ?? defaultMode;
  const isClosed =
    (selectedMode === REFUND_TO_WALLET && !isWalletOpen) || (selectedMode === REFUND_ANYWHERE && !hasCredit);
  const mode = isClosed ? '' : selectedMode;

  const isReported = useRef(false);
  useEffect(() => {
    if (!details || !isSettled || isReported.current) return;
    isReported.current = true;
    refundEvents.reportShown(details);
  }, [details, isSettled]);

  const reloadOptions = useCallback(async () => {
    setDetails(undefined);
    setFailed(false);
    const newDetails = await orderRequests.getRefundOptions(request);
    setDetails(newDetails);
    setFailed(!newDetails);
  }, [request]);

  useEffect(() => {
    if (isHybris || !isActivating) return;
    return navigation.addListener('focus', () => {
      setActivating(false);
      reloadOptions();
    });
  }, [navigation, isActivating, reloadOptions]);

  const { isBusy, onPress: submit } = useBusyPress(async () => {
    reportExperimentClick('return_Confirmation_RegisteredUsers');
    const isWallet = mode === REFUND_TO_WALLET;
    if (!details) return;
    refundEvents.reportChosen(isWallet);
    if (isWallet && !details.ovantiUser) {
      setActivating(true);
      // At Broadleaf the wallet comes with the membership.
      if (!isHybris) navigation.navigate('loyalty');
      return;
    }
    finishReturn(await orderRequests.send({ ...request, option: optionForMode(mode, details) }));
  });

  /** Creates a missing wallet after it was chosen, before the refund can go there. */
  const activation = {
    origin: 'refund' as const,
    isVisible: isHybris && isActivating,
    onDismiss: () => setActivating(false),
    onSuccess: reloadOptions,
  };
  return {
    activation,
    details,
    hasFailed,
    isLookingUp,
    reloadOptions,
    state,
    isWalletOffered,
    source,
    hasCredit,
    mode,
    chooseMode: setChosenMode,
    isBusy,
    submit,
  };
}
