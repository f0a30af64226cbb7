import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { readModel } from '@/models/model';
import { SearchProduct } from '@/models/SearchProduct';
import { runAs } from '@/testing/runAs';
import { shapeIn } from './tileSize';

beforeEach(() => runAs());

test('furniture is shown in a square where the configuration asks for it', () => {
  const use = (settings: object) => configuration.use({ dvProductsOnConcept: true, ...settings });
  const isSquare = (concept: string, allCategories: string[]) =>
    shapeIn('PORTRAIT', readModel(SearchProduct, { concept, allCategories })).ratio === 1;
  use({ targetCategoriesForSquareImage: ['sofas'] });
  expect(isSquare('Dov Rin', ['home', 'sofas'])).toBe(true);
  expect(isSquare('دوفرين', ['sofas'])).toBe(true);
  expect(isSquare('Zento', ['sofas'])).toBe(false);
  expect(isSquare('Dovrin', ['dresses'])).toBe(false);
  use({ targetCategoriesForSquareImage: ['sofas'], shouldIgnoreConceptCheckForHomeProducts: true });
  expect(isSquare('Zento', ['sofas'])).toBe(true);
  use({ targetCategoriesForSquareImage: ['sofas'], dvProductsOnConcept: false });
  expect(isSquare('Dovrin', ['sofas'])).toBe(false);
});
