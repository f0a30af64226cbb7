import { ConfigHelper } from '@/config/ConfigHelper';
import { getEngineUserId } from '@/features/analytics/services/installationIds';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { customerIdOf } from '@/store/shopper';
import { Logger } from '@/utils/Logger';
import { MonetateResponse } from '../models/MonetateResponse';
import { type EngineEvent, engineEvents, type PageView } from './engineEvents';
import { queueReport, queueRequest } from './engineQueue';
import { engineTimeout, MonetateRepository } from './MonetateRepository';

const { getDecisionRequestEvent, getPageViewEvent, getUserAgentEvent } = engineEvents;

/** The shopper, as the engine knows them. */
export const customerNow = () => customerIdOf(getState());

async function bodyOf(events: EngineEvent[]) {
  const { isEnabled, channel } = ConfigHelper.getMonetateConfig();
  if (!isEnabled) return undefined;
  const deviceId = await getEngineUserId();
  return { channel, deviceId, customerId: customerNow(), events };
}

/** Asks with one request, unless the engine is switched off: then it decides nothing. */
export async function getMonetateResponse(events: EngineEvent[]): Promise<MonetateResponse> {
  const body = await bodyOf(events);
  if (!body) return new MonetateResponse();
  return queueRequest(engineTimeout(), (timeLeft) => MonetateRepository.getMonetateResponse(body, timeLeft));
}

/** Asks the engine for rails, which have a switch of their own. */
export const requestRail = async (events: EngineEvent[]): Promise<MonetateResponse> =>
  ConfigHelper.getMonetateConfig().isRailEnabled ? getMonetateResponse(events) : new MonetateResponse();

/**
 * Reports the shopper's actions and views. Nobody waits for it, and a lost report does no harm. Events are built when
 * their turn comes; without any, nothing is sent.
 */
export function reportToEngine(
  eventsOf: () => EngineEvent[] | undefined | Promise<EngineEvent[] | undefined>,
): Promise<void> {
  const customer = customerNow();
  return queueReport(async () => {
    try {
      const events = await eventsOf();
      // Events of one shopper are never sent under the name of another.
      if (customer && customerNow() !== customer) return;
      const body = events && (await bodyOf(events));
      if (body) await MonetateRepository.getMonetateResponse(body);
    } catch (error) {
      Logger.warn('Sending events to the engine failed', messageOf(error));
    }
  });
}

/** Events at the beginning of most requests. */
export const openingEvents = (pageType: string, pageView?: PageView): EngineEvent[] => [
  getDecisionRequestEvent(),
  getPageViewEvent(pageType, pageView),
  getUserAgentEvent(),
];
