/*
 * Checks that a noted title wins and that an unknown code is turned into words.
 */
import { expect, test } from 'vitest';
import { categoryNames } from './categoryNames';

test('a category whose name is not loaded yet is named after its code', () => {
  categoryNames.note('women-tops', 'Tops & Tees');
  expect(['women-tops', 'new-home_decor'].map(categoryNames.of)).toEqual(['Tops & Tees', 'Home Decor']);
});
