import { useEffect } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { DELIVERY_CHANGED, GdmsErrorCode } from '@/features/orders/paymentFailures';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';

/** Codes without a text share a general one. */
export function describeReturnReason(code: string): string {
  if (code === DELIVERY_CHANGED) return I18nService.t('checkOut:deliveryHasChanged');
  const { getApiErrorMessagesByError: textOf } = ConfigHelper;
  const isOfAppointment = Object.values<string>(GdmsErrorCode).includes(code);
  const generalText = isOfAppointment
    ? textOf(GdmsErrorCode.GdmsSlotNotavailable)
    : I18nService.t('checkOut:basketHasChanged');
  return textOf(code) || generalText;
}

interface Reactions {
  reloadDays?: () => void;
  onDeliveryChanged?: () => void;
  /** Explains the refusal in place of a notice. */
  onRefused?: (code: string) => void;
}

/**
 * Explains once why the payment led back to a step. Usually another shopper was faster, so the step reloads its data:
 * otherwise it would offer the same taken day again.
 */
export function usePaymentReturnNotice(reactions: Reactions): void {
  const navigation = useAppNavigation();
  const { errorMessageCode = '' } = useParams<{ errorMessageCode: string }>();
  const latest = useLatest(reactions);
  useEffect(() => {
    if (!errorMessageCode) return;
    navigation.setParams({ errorMessageCode: '' });
    const { reloadDays, onDeliveryChanged, onRefused } = latest.current;
    if (onRefused) onRefused(errorMessageCode);
    else AlertHelper.error({ message: describeReturnReason(errorMessageCode) });
    if (errorMessageCode === DELIVERY_CHANGED) onDeliveryChanged?.();
    reloadDays?.();
  }, [errorMessageCode, navigation, latest]);
}
