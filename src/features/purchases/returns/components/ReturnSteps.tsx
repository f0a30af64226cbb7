import { Button } from '@/components/button/Button';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReturnFlow } from '../useReturnFlow';
import { ItemChoice } from './ItemChoice';
import { PickUpAddressStep } from './PickUpAddressStep';

interface Props {
  flow: ReturnFlow;
}

/** Steps of a cancellation or return: first the articles, then the pickup address. */
export const ReturnSteps = ({ flow }: Props) =>
  flow.isAtAddress ? (
    <PickUpAddressStep
      address={flow.address}
      deliveryAddress={flow.deliveryAddress}
      onChoose={flow.setAddress}
      isIncomplete={flow.isIncomplete}
      onSheetClose={flow.leaveIncomplete}
    />
  ) : (
    <ItemChoice flow={flow} />
  );

/** The button that sends the request, or opens the next step. */
export function ReturnButton({ flow }: Props) {
  const { t } = useTranslation();
  const title = () => {
    if (!flow.isReturn) return t('myAccount:cancelSelectedItems');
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
