/*
 * Builds rails for display from the engine's answers. One finder takes the first rail there is,
 * for answers to a request for a single rail. The other goes by kind and suits answers that hold
 * several. Both return undefined when nothing fits, and callers decide whether that keeps or
 * clears the shown rail.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { MonetateAction, MonetateResponse } from '@/features/experiments/models/MonetateResponse';
import { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { RailAnswer } from '@/features/experiments/services/Engine';
import { ActionTypes } from '@/features/experiments/vocabulary';
import { readModels } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';

export interface RailSettings {
  /**
   * Must be a key of the configured titles, so a misspelt one fails to compile.
   */
  title: keyof ReturnType<typeof ConfigHelper.getMonetateConfig>['titles'];
  kind: string;
  /** True when views and presses are counted. */
  isCounted?: boolean;
}

export const isRail = ({ actionType }: MonetateAction): boolean => actionType === ActionTypes.RECOMMENDATION;

export function railFrom(
  { items, actionId, experienceId }: MonetateAction,
  { title, kind, isCounted }: RailSettings,
): ProductRecommendations {
  // Just the product part of each item is kept.
  const products = items.map(({ cmsProductRail }) => cmsProductRail);
  // The ids are added for counted rails alone. Otherwise the spread adds nothing.
  return Object.assign(new ProductRecommendations(), {
    title: ConfigHelper.getMonetateConfig().titles[title],
    template: kind,
    products: readModels(RailProduct, products),
    ...(isCounted && { actionId, experienceId }),
  });
}

/** The only rail of an answer; shown to the control group too. */
export function onlyRail(answer: RailAnswer, rail: RailSettings): ProductRecommendations | undefined {
  // Some answers are a finished rail already and keep their own title and kind.
  if (answer instanceof ProductRecommendations) return answer;
  const action = answer.actions.find(isRail);
  return action && railFrom(action, rail);
}

/** Finds a rail by its kind; nothing for the control group. */
export function railOfKind(answer: MonetateResponse, rail: RailSettings): ProductRecommendations | undefined {
  const action = answer.actions.find(
    (decided) => isRail(decided) && !decided.isControl && decided.component === rail.kind,
  );
  return action && railFrom(action, rail);
}
