import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import type { MonetateAppAction } from '@/models/MonetateJson';
import type { MonetateAction, MonetateResponse } from '../models/MonetateResponse';
import { ABTestSlotNode, ActionTypes } from '../vocabulary';

/** The decision about one slot, with its settings in `action`. */
export interface Experiment {
  isVariant: boolean;
  action: MonetateAppAction | null;
}
export type Experiments = Record<string, Experiment>;

/**
 * False for an answer with neither a request id nor an action. An engine that the configuration switches off counts as
 * having decided.
 */
export const hasDecided = ({ actions, requestId }: MonetateResponse): boolean =>
  requestId !== '' || actions.length > 0 || !ConfigHelper.getMonetateConfig().isEnabled;

const appActionsOf = ({ json }: MonetateAction): MonetateAppAction[] => json?.appActions ?? [];

export const findAppAction = (slot: string, appActions: MonetateAppAction[]): MonetateAppAction | undefined =>
  appActions.find(({ slotNodeId }) => slotNodeId === slot);

/** The first payload that decides about a slot. */
export const findActionFor = (slot: string, { actions }: MonetateResponse): MonetateAction | undefined =>
  actions.find((action) => findAppAction(slot, appActionsOf(action)));

export const findExperienceAction = (
  slot: string,
  { actions }: MonetateResponse,
): MonetateAppAction | undefined => findAppAction(slot, actions.flatMap(appActionsOf));

/** One entry for every requested slot. Only the first slot of each payload says whether the shopper sees the change. */
export function experimentsOf({ actions }: MonetateResponse, slots: readonly string[]): Experiments {
  const experiments = noExperiments(slots);
  for (const payload of actions.filter(({ actionType }) => actionType === ActionTypes.JSON)) {
    for (const [at, action] of appActionsOf(payload).entries()) {
      const isVariant = at === 0 && !payload.isControl;
      if (slots.includes(action.slotNodeId)) experiments[action.slotNodeId] = { isVariant, action };
    }
  }
  return experiments;
}

export const noExperiments = (slots: readonly string[]): Experiments =>
  Object.fromEntries(slots.map((slot) => [slot, { isVariant: false, action: null }]));

/** The HTML of a campaign, in the direction of the layout; the last one counts. */
export function getPromoHtml(actions: MonetateAction[]): string | null {
  const key = I18nService.isRTL ? 'promo_html_ar' : 'promo_html_en';
  const texts = actions
    .filter(({ isControl }) => isControl === false)
    .map((action) => findAppAction(ABTestSlotNode.HtmlData, appActionsOf(action)))
    .filter((action) => action !== undefined)
    .map(({ metadata }) => (metadata[0] as Record<string, string> | undefined)?.[key]);
  return texts.at(-1) ?? null;
}

/** Tells analytics which variant of an experience the shopper has seen, where the engine reports one. */
export function trackExperienceImpression(slot: string, answer: MonetateResponse): void {
  const [report] = findActionFor(slot, answer)?.impressionReporting ?? [];
  if (!report) return;
  AnalyticsServiceHelper.trackGa4CustomEvent('Monetate', {
    Variant: report.variant_label,
    Monetate_experience_label: report.experience_label,
  });
}
