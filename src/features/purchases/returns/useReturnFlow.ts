import { useMemo, useState } from 'react';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { isAddressComplete } from '@/features/address/book/isAddressComplete';
import type { Order } from '@/features/orders/models/Order';
import { findOpenLines, type ReturnMode } from '@/features/orders/returns/openLines';
import { orderRequests } from '@/features/orders/returns/orderRequests';
import { reasonOptions } from '@/features/orders/returns/reasonOptions';
import { returnSelection } from '@/features/orders/returns/returnSelection';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { reportExperimentClick } from './reportExperimentClick';
import { useReturnEnd } from './useReturnEnd';

/** Steps of a return: choosing, checking, and sending or going on to the refund. */
export function useReturnFlow(order: Order | null, mode: ReturnMode, onFinish?: () => void) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isReturn = mode === 'return';
  const finishReturn = useReturnEnd(order, isReturn, onFinish);
  const [selection, setSelection] = useState(returnSelection.none);
  const [areAllTicked, setAllTicked] = useState(false);
  const [isChecked, setChecked] = useState(false);
  const [isAtAddress, setAtAddress] = useState(false);
  const [address, setAddress] = useState<Address>();
  const [isIncomplete, setIncomplete] = useState(false);
  const lines = useMemo(() => (order ? findOpenLines(order, mode) : []), [order, mode]);
  const chosenLines = returnSelection.listChosen(selection, lines);
  const reasons = reasonOptions(isReturn ? order?.returnReasons : order?.cancelReasons);

  const needsAddress = isReturn && (!isHybris || order?.isCollected === true);
  const choosesRefund = isReturn && (!isHybris || order?.refundOptionsEnabled === true);

  async function send(): Promise<void> {
    if (!order) return;
    const request = { order, isReturn, lines: chosenLines, address: needsAddress ? address : undefined };
    if (!choosesRefund) {
      if (isReturn) reportExperimentClick('return_Confirmation_RegisteredNonOvantiPayUsers');
      if (areAllTicked)
        reportExperimentClick(isReturn ? 'SelectAll_Opt_For_Return' : 'SelectAll_Opt_For_Cancel');
      return finishReturn(await orderRequests.send(request));
    }
    // It may be about the same pieces.
    if (orderRequests.isSending(order.code)) return finishReturn(undefined);
    const options = await orderRequests.getRefundOptions(request);
    if (!navigation.isFocused()) return;
    if (!options) return AlertHelper.showAlert('', t('common:genericError'));
    if (isHybris && !options.refundOptionsEnabled) return finishReturn(await orderRequests.send(request));
    navigation.navigate('refundDestinationSelectionScreen', { request, options });
  }

  const { isBusy, onPress: submitStep } = useBusyPress(() => {
    setChecked(true);
    const fault = chosenLines.map(returnSelection.faultOf).find(Boolean);
    // Its field may be out of sight.
    if (fault)
      return AlertHelper.error({
        message: t(fault === 'Picker' ? 'myAccount:pleaseSelectAReason' : 'checkOut:pleaseComment'),
      });
    if (needsAddress && !isAtAddress) return setAtAddress(true);
    if (needsAddress && !address) return AlertHelper.error({ message: t('myAccount:pleaseAddAddress') });
    if (needsAddress && address && !isAddressComplete(address)) return setIncomplete(true);
    return send();
  });

  return {
    isReturn,
    lines,
    reasons,
    selection,
    setSelection,
    /** Ticked all at once, the lines share one reason. */
    areAllTicked,
    setAllTicked,
    chosenLines,
    /** True once the shopper has tried to go on. Missing fields are marked from then on. */
    isChecked,
    isAtAddress,
    leaveAddress: () => setAtAddress(false),
    deliveryAddress: order?.deliveryAddress,
    address,
    setAddress,
    /** The address lacks fields that the shop's country requires. */
    isIncomplete,
    leaveIncomplete: () => setIncomplete(false),
    isBusy,
    needsAddress,
    choosesRefund,
    submitStep,
  };
}

export type ReturnFlow = ReturnType<typeof useReturnFlow>;
