import { ApiClient } from '@/api/ApiClient';
import { callNames } from '@/api/callNames';
import { isOffline } from '@/api/isOffline';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { BuildConfig } from '@/platform/BuildConfig';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { MonetateResponse } from '../models/MonetateResponse';
import { EventTypes } from '../vocabulary';
import type { EngineEvent } from './engineEvents';

/** Adds nothing to the calls, so that the engine gets no data beyond the body. */
const client = new ApiClient({
  baseUrl: () => `${BuildConfig.MONETATE_BASE_URL}/api/engine/v1/decide/varnel`,
  interceptor: { prepare: async (config) => (isOffline() ? Promise.reject({}) : config) },
});

export interface DecideRequest {
  channel: string;
  /** Id of the installation. */
  deviceId: string;
  customerId?: string;
  events: EngineEvent[];
}

interface DecideAnswer {
  meta?: { code?: unknown };
  data?: { responses?: unknown[] };
}

/** Bodies contain customer numbers and order lines, so logs leave them out. */
function factsOf({ events }: DecideRequest, answer?: DecideAnswer) {
  const find = (type: string) => events.find(({ eventType }) => eventType === type);
  return {
    pageType: find(EventTypes.PAGE_VIEW)?.pageType,
    requestId: find(EventTypes.DECISION_REQUEST)?.requestId,
    code: answer?.meta?.code,
  };
}

function readDecision(decision: unknown): MonetateResponse {
  try {
    return readModel(MonetateResponse, decision);
  } catch (error) {
    if (isHybris) throw error;
    return new MonetateResponse();
  }
}

/** Milliseconds that an answer may take. */
export const engineTimeout = (): number => ConfigHelper.getRequestTimeOutConfiguration().monetate || 10_000;

export const MonetateRepository = {
  /** The first decision. An invalid answer counts as one without actions; a failed call rejects. */
  async getMonetateResponse(body: DecideRequest, timeout = engineTimeout()): Promise<MonetateResponse> {
    const apiName = callNames.recommendation.monetate;
    const answer = await client.post<DecideAnswer>('', body, undefined, {
      apiName,
      timeout,
    });
    const facts = factsOf(body, answer);
    if (answer?.meta?.code !== 200) {
      Logger.error('Error response', facts);
      return new MonetateResponse();
    }
    const [decision] = answer.data?.responses ?? [];
    if (decision) return readDecision(decision);
    // Requests that only record a view or a press have no id and expect no answer.
    if (facts.requestId) Logger.warn('Empty response', facts);
    return new MonetateResponse();
  },
};
