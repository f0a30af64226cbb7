import { CODEPUSH_HEADER, PLATFORM_HEADER, TRACE_ID_HEADER, VERSION_HEADER } from '@/api/HeaderConstants';
import { isOffline } from '@/api/isOffline';
import { outsideClient } from '@/api/outsideClient';
import { TraceIDUtils } from '@/api/TraceIDUtils';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { codeBundleId } from '@/utils/codeBundleId';

/** Tells the performance log how long calls take and which fail. Its own failures are not reported in turn. */
export async function logPerformance(data: object): Promise<void> {
  if (isOffline()) throw new Error('The phone is offline');
  const headers = {
    [VERSION_HEADER]: Device.appVersion,
    [CODEPUSH_HEADER]: codeBundleId,
    [PLATFORM_HEADER]: Device.os,
    [TRACE_ID_HEADER]: await TraceIDUtils.getTraceId(),
  };
  await outsideClient(`${BuildConfig.PERFORMANCE_BASE_URL}/ae/en/`).send({
    method: 'post',
    url: '',
    data,
    headers,
  });
}
