/*
 * Turns an engine action into a rail entry for a page's decisions, and builds a custom variables
 * event from two lists.
 */
import type { MonetateAction } from '../../models/MonetateResponse';
import type { ProductRecommendations } from '../../models/ProductRecommendations';
import { buildRecommendationRail } from '../buildRail';
import { type CustomVariable, getCommonCustomVariables } from '../customVariables';
import { type EngineEvent, engineEvents } from '../engineEvents';

/** A rail as an entry of a page's decisions. */
export type DecidedRail = ProductRecommendations & { isVariant: boolean; slotNodeId: string };

export const MonetateUtils = {
  getCustomVariablesEvent: (
    more: readonly CustomVariable[] = [],
    generic: readonly CustomVariable[] = getCommonCustomVariables(),
  ): EngineEvent => engineEvents.getCustomVariablesEvent(more, generic),

  // The title stays empty, and the action's component serves both as template and as slot id. An
  // action of the control group gets isVariant false.
  getProductRecommendation: (action: MonetateAction): DecidedRail =>
    Object.assign(buildRecommendationRail(action, '', action.component), {
      isVariant: !action.isControl,
      slotNodeId: action.component,
    }),
};
