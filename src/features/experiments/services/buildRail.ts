import { ObjectMapper } from '@/models/ObjectMapper';
import { RailProduct } from '@/models/RailProduct';
import type { MonetateAction } from '../models/MonetateResponse';
import { ProductRecommendations } from '../models/ProductRecommendations';

/** The engine's products as a titled rail of the given kind. */
export function buildRecommendationRail(
  { items }: Pick<MonetateAction, 'items'>,
  title: string,
  kind: string,
): ProductRecommendations {
  const rail = new ProductRecommendations();
  const products = items.map(({ cmsProductRail }) => cmsProductRail);
  return Object.assign(rail, {
    title,
    template: kind,
    products: ObjectMapper.deserializeArray(RailProduct, products),
  });
}

/** Lets the rail's impressions and clicks be counted for its experience. */
export const attachRailIdentifiers = (
  rail: ProductRecommendations,
  { actionId, experienceId }: MonetateAction,
): ProductRecommendations => Object.assign(rail, { actionId, experienceId });
