import type { ApiClientError } from '@/api/ApiClientError';
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { IGA4EventCustomEvents } from '@/utils/constants/ga4Events';
import { Logger } from '@/utils/Logger';

interface CartFailure extends Partial<ApiClientError> {
  errorType?: string;
  statusCode?: number;
  code?: string;
  reason?: string;
}

const LONGEST = 100;

/** Reports a failed call of the cart by the operation's name. Never fails itself. */
export function trackCartError(error: unknown, methodName: string): void {
  try {
    const { details, message, errorType, statusCode, code, reason } = (error ?? {}) as CartFailure;
    const [first] = (details?.errors ?? []) as { type?: string; code?: string; reason?: string }[];
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.cart_error, {
      error_type: errorType ?? details?.errorType ?? first?.type ?? 'UnknownError',
      status_code: details?.statusCode ?? statusCode ?? '',
      error_code: first?.code ?? code ?? '',
      reason: reason ?? first?.reason ?? '',
      message: (typeof error === 'string' ? error : (message ?? '')).slice(0, LONGEST),
      method_name: methodName,
      is_logged_in_user: TokenAccessorService.isUserLoggedIn(),
      app_id: ConfigHelper.getAppId(),
      country: ConfigHelper.getCountryCode(),
      language: ConfigHelper.getLanguage(),
      timestamp: new Date().toISOString(),
    });
  } catch (failure) {
    Logger.info('Failed to track cart error GA4 event', failure);
  }
}
