import { useEffect } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isDeliveryError, isSlotError, SLOT_TAKEN } from '@/features/orders/paymentFailures';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';

/** Codes without a text share a general one. */
export function describeReturnReason(code: string): string {
  const { getApiErrorMessagesByError: textOf } = ConfigHelper;
  const generalKey = isDeliveryError(code) ? 'checkOut:deliveryHasChanged' : 'checkOut:basketHasChanged';
  return textOf(code) || (isSlotError(code) ? textOf(SLOT_TAKEN) : '') || I18nService.t(generalKey);
}

/** Calls `explain` once with the code of the reason why the payment led back to a step. */
export function usePaymentReturnNotice(explain: (code: string) => void): void {
  const navigation = useAppNavigation();
  const { errorMessageCode = '' } = useParams<'basket'>();
  const latestExplain = useLatest(explain);
  useEffect(() => {
    if (!errorMessageCode) return;
    navigation.setParams<'basket'>({ errorMessageCode: '' });
    latestExplain.current(errorMessageCode);
  }, [errorMessageCode, navigation, latestExplain]);
}
