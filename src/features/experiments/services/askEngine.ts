import { ConfigHelper } from '@/config/ConfigHelper';
import { StoreProviderService } from '@/store/StoreProviderService';
import { customerIdOf } from '@/store/shopper';
import { MonetateResponse } from '../models/MonetateResponse';
import type { CustomVariable } from './customVariables';
import { type EngineEvent, engineEvents, type PageView } from './engineEvents';
import { getEngineUserId } from './engineUserId';
import { MonetateGateway } from './MonetateGateway';

const { getDecisionRequestEvent, getPageViewEvent, getUserAgentEvent } = engineEvents;

/** Sends the events as one request, unless the engine is switched off: then it decides nothing. */
export async function getMonetateResponse(events: EngineEvent[]): Promise<MonetateResponse> {
  const { isEnabled, channel } = ConfigHelper.getMonetateConfig();
  if (!isEnabled) return new MonetateResponse();
  const deviceId = await getEngineUserId();
  const customerId = customerIdOf(StoreProviderService.getStore()?.getState());
  return MonetateGateway.getMonetateResponse({ channel, deviceId, customerId, events });
}

/** The same for rails, which have a switch of their own. */
export const askForRail = async (events: EngineEvent[]): Promise<MonetateResponse> =>
  ConfigHelper.getMonetateConfig().isRailEnabled ? getMonetateResponse(events) : new MonetateResponse();

/** What nearly every question begins with. */
export const opening = (pageType: string, pageView?: PageView): EngineEvent[] => [
  getDecisionRequestEvent(),
  getPageViewEvent(pageType, pageView),
  getUserAgentEvent(),
];

export const variable = (name: string, value: unknown): CustomVariable => ({ variable: name, value });

/** Names the wanted rail. */
export const recommendation = (kind: string): CustomVariable => variable('recommendation', kind);
