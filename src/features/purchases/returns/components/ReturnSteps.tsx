import { Button } from '@/components/button/Button';
import type { Order } from '@/features/orders/models/Order';
import type { ReturnMode } from '@/features/orders/returns/openLines';
import { useTranslation } from '@/i18n/useTranslation';
import type { useReturnFlow } from '../useReturnFlow';
import { ItemChoice } from './ItemChoice';
import { PickUpAddressStep } from './PickUpAddressStep';

interface Props {
  mode: ReturnMode;
  flow: ReturnType<typeof useReturnFlow>;
}

/** Steps of a cancellation or return: first the articles, then the pickup address. */
export const ReturnSteps = ({ order, mode, flow }: Props & { order: Order }) =>
  flow.isAtAddress ? (
    <PickUpAddressStep
      address={flow.address}
      onChoose={flow.setAddress}
      isIncomplete={flow.isIncomplete}
      onSheetClose={flow.leaveIncomplete}
    />
  ) : (
    <ItemChoice order={order} mode={mode} flow={flow} />
  );

/** The button that sends the request, or opens the next step. */
export function ReturnButton({ mode, flow }: Props) {
  const { t } = useTranslation();
  const title = () => {
    if (mode === 'cancel') return t('myAccount:cancelSelectedItems');
    if (flow.needsAddress && !flow.isAtAddress) return t('myAccount:selectPickupAddress');
    return t(flow.choosesRefund ? 'checkOut:selectRefundMethod' : 'myAccount:returnSelectedItems');
  };
  return (
    <Button
      title={title()}
      disabled={flow.chosenLines.length === 0 || (flow.isAtAddress && !flow.address)}
      isBusy={flow.isBusy}
      onPress={flow.submitStep}
      testIdButton="btnCancelSelectedItems"
      testIdTitle="txtCancelSelectedItems"
    />
  );
}
