import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { runAs } from '@/testing/runAs';
import { imageNamed } from './Images';
import { ImageUtils } from './ImageUtils';

const { getConceptIconResource, getConceptSvgLogoSize, getOvantiPayBrandIcon, isSquareProduct } = ImageUtils;
const en = (country: string) => ({ country, language: 'en' });
const ar = (country: string) => ({ country, language: 'ar' });

beforeEach(() => runAs());

test.each([
  [getConceptIconResource('TILLO', ar('bh')), 'nuvellaAR'],
  [getConceptIconResource('tillo', ar('ae')), 'tilloAR'],
  [getConceptIconResource('ombrin', ar('in')), 'ombrinIN'],
  [getOvantiPayBrandIcon('zento', en('ae')), 'ovantiPay_zentoEN'],
  [getOvantiPayBrandIcon('tillo', en('bh')), 'ovantiPay_nuvellaEN'],
  [getOvantiPayBrandIcon('ombrin', en('in')), 'ombrinIN'],
  [ImageUtils.getFlagImageNameForCountry('sa'), 'flagSA'],
  [ImageUtils.getParticipatingBrandsImageName(ar('ae')), 'participatingBrandsAR'],
])('%s is a picture of the app', (name, expected) => {
  expect(name).toBe(expected);
  expect(imageNamed(name)).toBeDefined();
});

test('signs of brands are asked for by name, in any case', () => {
  expect(getConceptIconResource('', en('ae'))).toBe('');
  expect(getConceptSvgLogoSize('Pellan')).toEqual({ height: 21, width: 110 });
  expect(getConceptSvgLogoSize('voltari')).toEqual({ height: 32, width: 32 });
  runAs({ os: 'ios' });
  expect(getConceptSvgLogoSize('PELLAN').width).toBe(140);
});

test('furniture is shown in a square where the configuration asks for it', () => {
  const use = (settings: object) => configuration.use({ dvProductsOnConcept: true, ...settings });
  use({ targetCategoriesForSquareImage: ['sofas'] });
  expect(isSquareProduct('Dov Rin', ['home', 'sofas'])).toBe(true);
  expect(isSquareProduct('دوفرين', ['sofas'])).toBe(true);
  expect(isSquareProduct('Zento', ['sofas'])).toBe(false);
  expect(isSquareProduct('Dovrin', ['dresses'])).toBe(false);
  use({ targetCategoriesForSquareImage: ['sofas'], shouldIgnoreConceptCheckForHomeProducts: true });
  expect(isSquareProduct('Zento', ['sofas'])).toBe(true);
  use({ targetCategoriesForSquareImage: ['sofas'], dvProductsOnConcept: false });
  expect(isSquareProduct('Dovrin', ['sofas'])).toBe(false);
});
