import { isFinalRefusal } from '@/api/classifyFailure';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { getCurrentCart } from '../broadleaf/cartInStore';
import { describeRefusal } from '../broadleaf/describeRefusal';
import { isClosed } from '../currentCart';
import { isPaymentAwaited } from '../isPaymentAwaited';
import { isMissingCart } from '../missingCart';

export function describeError(error: unknown, fallbackText: TextKey): string {
  const cart = getCurrentCart();
  if (isMissingCart(error) || isClosed(cart)) return I18nService.t('checkOut:basketGone');
  // Such a cart refuses all changes for now. Another try wouldn't help.
  const isLocked = isFinalRefusal(error) && isPaymentAwaited(cart);
  return describeRefusal(error, isLocked ? 'checkOut:basketIsOrdered' : fallbackText);
}
