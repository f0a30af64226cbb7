import type { ApiClientError } from '@/api/ApiClientError';
import type { ResponseTime } from '@/api/responseTimes';
import { TraceIDUtils } from '@/api/TraceIDUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Device } from '@/platform/Device';
import { messageOf } from '@/store/request';
import { codeBundleId } from '@/utils/codeBundleId';
import { scrub } from '@/utils/scrub';
import { APIPerformanceTracker } from './APIPerformanceTracker';

/** Only facts of an error that can't hold personal data: never the refused answer itself. */
function errorFacts(error: unknown, source: string) {
  const { details, apiError } = (error ?? {}) as Partial<ApiClientError>;
  const message = scrub(messageOf(error)) as string;
  const [first] = details?.errors ?? [];
  return {
    message,
    errorType: first?.type ?? details?.errorType ?? '',
    reason: first?.reason ?? '',
    errorString: JSON.stringify({ message, ...apiError }),
    source,
    httpCode: details?.statusCode ?? '',
  };
}

/** Part of every record: which build reports, and from where. */
const fetchVersionModel = async () => ({
  qrt_oattr_ver: Device.appVersion,
  qrt_oattr_code: codeBundleId,
  qrt_oattr_type: Device.os,
  traceId: await TraceIDUtils.getTraceId(),
  conceptName: ConfigHelper.getConceptName(),
  userLanguage: ConfigHelper.getLanguage(),
  userTerritory: ConfigHelper.getCountryCode(),
});

/** Makes the records of the performance log. */
export const PerformanceReportingHelper = {
  fetchVersionModel,

  async getApiResponseTimeModel({ endPoint, duration, httpCode }: ResponseTime) {
    const record = {
      reportingType: 'TIME_REPORT',
      endPoint,
      duration,
      httpCode,
      ...(await fetchVersionModel()),
    };
    const { enrichPayloadWithNetworkInfo, isTrackerEnabled, shouldTrackEndpoint } = APIPerformanceTracker;
    return isTrackerEnabled() && shouldTrackEndpoint(endPoint)
      ? enrichPayloadWithNetworkInfo(record)
      : record;
  },

  /** An add to the basket that the back end refused. */
  getCartAPIErrorModel: async (error: unknown) => ({
    exceptionType: 'API_CART_FAILED_ERROR',
    reportingType: 'API_REPORT',
    ...errorFacts(error, 'addToCart'),
    ...(await fetchVersionModel()),
  }),

  /** An add to the basket that a screen could not begin. */
  getUIFailedToCartException: async (source: string) => ({
    exceptionType: 'UI_CART_FAILED_ERROR',
    reportingType: 'API_REPORT',
    message: `Cart Not found - UI ${source}`,
    source,
    reason: 'Cart must have been deleted',
    ...(await fetchVersionModel()),
  }),

  /** Errors of a product page without its product: the call for the fixed part failed, or that for price and stock. */
  getV3PDPApiError: async (error: unknown, isDynamic = false) => ({
    reportingType: 'API_REPORT',
    ...errorFacts(error, isDynamic ? 'pdpDynamic' : 'pdpStatic'),
    ...(await fetchVersionModel()),
  }),
};
