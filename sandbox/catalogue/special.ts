/**
 * Products with something particular about them, by the name that tests and journeys use. A new row needs only what
 * makes it special; the rest is generated.
 */
import type { Recipe } from './Recipe';
import { choices } from './special/choices';
import { delivery } from './special/delivery';
import { prices } from './special/prices';

export const specialRecipes = { ...choices, ...prices, ...delivery } satisfies Record<string, Recipe>;

export type SpecialName = keyof typeof specialRecipes;

export { unknownCode } from './special/delivery';
