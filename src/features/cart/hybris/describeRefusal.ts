import type { ApiErrorDetails } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';

const LIMIT_REACHED = 'product.threshold.error.msg';

/** The reason why the cart did not change, as shoppers read it, with the product's limit where it is known. */
export function describeRefusal(details: ApiErrorDetails | null | undefined, threshold?: number): string {
  const { errors, errorType, message = '' } = details ?? {};
  const [{ type, message: code = message } = {}] = errors ?? [];
  if ((errorType ?? type) === 'CommerceCartModificationError') {
    if (code === 'cart.threshold.breach') return I18nService.t('checkOut:cartThresholdMessage');
    const ownReason = code !== LIMIT_REACHED && ConfigHelper.getApiErrorMessagesByError(code);
    if (ownReason) return ownReason;
    return threshold
      ? I18nService.t('checkOut:cartModificationError', { threshold })
      : ConfigHelper.getApiErrorMessagesByError(LIMIT_REACHED);
  }
  const key = (errorType ?? type) === 'InsufficientStockError' ? 'InsufficientStockError' : code;
  return (
    ConfigHelper.getApiErrorMessagesByError(key) || message || I18nService.t('discovery:failedToAddCart')
  );
}
