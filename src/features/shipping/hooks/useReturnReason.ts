import { useEffect } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { errorsForBasket } from '@/features/cart/cartConstants';
import { GdmsErrorCode } from '@/features/orders/paymentFailures';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';

/** Not every code has words of its own. */
function reasonOf(code: string): string {
  const { getApiErrorMessagesByError: textOf } = ConfigHelper;
  const isOfAppointment = Object.values<string>(GdmsErrorCode).includes(code);
  const usual = isOfAppointment
    ? textOf(GdmsErrorCode.GdmsSlotNotavailable)
    : I18nService.t('checkOut:basketHasChanged');
  return textOf(code) || usual;
}

interface Answers {
  askAnew?: () => void;
  /** Shows what is gone, in place of a notice. */
  onSoldOut?: () => void;
}

/**
 * Payment leads back to a step with what only that can put right, which is told once. Mostly somebody else was quicker:
 * what is on the screen is asked for again, or the shopper would go round in a circle with a day that is taken.
 */
export function useReturnReason({ askAnew, onSoldOut }: Answers): void {
  const navigation = useAppNavigation();
  const { errorMessageCode = '' } = useParams<{ errorMessageCode: string }>();
  const latest = useLatest({ askAnew, onSoldOut });
  useEffect(() => {
    if (!errorMessageCode) return;
    navigation.setParams({ errorMessageCode: '' });
    const { askAnew, onSoldOut } = latest.current;
    if (onSoldOut && errorMessageCode === errorsForBasket.outOfStock) onSoldOut();
    else AlertHelper.error({ message: reasonOf(errorMessageCode) });
    askAnew?.();
  }, [errorMessageCode, navigation, latest]);
}
