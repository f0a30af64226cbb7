import type { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import type { Refusal } from './describeRefusal';

const MAX_MESSAGE_LENGTH = 100;

/** The cart service names its reason in other fields than the other services. */
function readRefusal(body: unknown): { type?: string; code?: string; reason?: string } {
  const { type, title, globalErrors, globalConfigErrors } = (body ?? {}) as Refusal;
  return { type, code: globalErrors?.[0]?.code ?? globalConfigErrors?.[0]?.errorCode ?? title };
}

function trackCartError(error: unknown, methodName: string): void {
  const { details, message = '' } = error as Partial<ApiClientError>;
  const [refusal = readRefusal(details?.original)] = (details?.errors ?? []) as ReturnType<
    typeof readRefusal
  >[];
  AnalyticsServiceHelper.trackGa4CustomEvent('cart_error', {
    error_type: refusal.type ?? 'UnknownError',
    status_code: details?.statusCode ?? '',
    error_code: refusal.code ?? '',
    reason: refusal.reason ?? '',
    message: message.slice(0, MAX_MESSAGE_LENGTH),
    method_name: methodName,
    is_logged_in_user: isSignedIn(),
    app_id: ConfigHelper.getAppId(),
    country: ConfigHelper.getCountryCode(),
    language: ConfigHelper.getLanguage(),
    timestamp: new Date().toISOString(),
  });
}

/** Reports a failure under the call's name, and passes it on. */
export async function reportIfFails<Answer>(name: string, answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    trackCartError(error, name);
    throw error;
  }
}

type Call = (...values: never[]) => Promise<unknown>;

/** The same calls, each of which reports its failures under its own name. */
export const withFailureReports = <Calls extends object>(calls: Calls): Calls =>
  Object.fromEntries(
    Object.entries(calls).map(([name, call]) => [
      name,
      (...values: never[]) => reportIfFails(name, (call as Call)(...values)),
    ]),
  ) as Calls;
