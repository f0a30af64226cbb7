import { isHybris } from '@/root';
import { scrub } from '@/utils/scrub';
import type { FailureFacts } from './callFacts';
import { ErrorForShopper } from './ErrorForShopper';

/** Stands for a failure that Broadleaf doesn't explain. Shoppers get another text. */
export const MESSAGE_FOR_LOG = 'Error from API Client';

export interface BackEndErrorEntry {
  /** A key of the error-message table, or a free text. */
  message?: string;
  type?: string;
  reason?: string;
  /** The product's code, when the stock is insufficient. */
  subject?: string;
}

export interface ApiErrorDetails {
  /** Status of the response; 0 when none or an unusable one came, so that nobody knows what the back end did. */
  statusCode?: number;
  /** True after a timeout, not after a broken connection. */
  isTimeOut?: boolean;
  message?: string;
  description?: string;
  errors?: BackEndErrorEntry[];
  /** The parsed response body. */
  original?: unknown;
  errorType?: string;
}

/** The error of every failed back-end call. */
export class ApiClientError extends ErrorForShopper {
  readonly details: ApiErrorDetails;
  /** Facts about the failed call that reports may have. */
  apiError?: FailureFacts;

  constructor(message?: string, details?: ApiErrorDetails | string) {
    super(typeof message === 'string' ? message : '');
    this.name = 'ApiClientError';
    if (typeof details === 'object' && details !== null) this.details = details;
    else this.details = { message: isHybris ? this.message : '' };
  }

  /** Fit for logs: without the secrets that a body may repeat. */
  override toString(): string {
    try {
      const { message, details } = JSON.parse(
        JSON.stringify({ message: this.message, details: this.details }),
      );
      return JSON.stringify(scrub({ message, details }));
    } catch {
      return MESSAGE_FOR_LOG;
    }
  }
}
