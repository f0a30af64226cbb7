import { isRecord } from '@/config/reading';
import { Logger } from '@/utils/Logger';
import type { ResponseHandler } from '../ApiClient';
import { ApiClientError } from '../ApiClientError';

interface GatewayError {
  message?: string;
  type?: string;
}

/** Gives a failure of the gateway the message and type of the first error in its answer. */
export class ConfigGatewayResponseHandler implements ResponseHandler {
  success(response: unknown): unknown {
    return response;
  }

  error(failure: unknown): unknown {
    if (!(failure instanceof ApiClientError)) return failure;
    const { statusCode, description, message: general, original } = failure.details;
    const errors = isRecord(original) ? (original.errors as GatewayError[]) : undefined;
    if (!Array.isArray(errors) || errors.length === 0) return failure;
    const message = errors[0].message || general;
    const errorType = errors[0].type;
    Logger.warn('Payment Gateway API Client error: ', { statusCode, errorType });
    return new ApiClientError(message, { statusCode, message, description, errors, original, errorType });
  }
}
