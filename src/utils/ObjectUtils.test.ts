/*
 * Checks how ObjectUtils names types and sorts lists.
 */
import { expect, it } from 'vitest';
import { model, text } from '@/models/model';
import { ObjectUtils } from './ObjectUtils';

it('tells types apart, models by their own type name', () => {
  // The class name differs from the model's name on purpose: "price" can only match through
  // jsonType, which is read before the constructor's name.
  class Minified extends model('Price', { currency: text() }) {}
  const types = ['array', 'object', 'price', 'string'];
  const typesOf = (value: unknown) => types.filter((type) => ObjectUtils.isOfType(type, value));
  expect([[], {}, new Minified(), '', null].map(typesOf)).toEqual([
    ['array'],
    ['object'],
    ['price'],
    ['string'],
    [],
  ]);
});

it('sorts in place and keeps the order of equals', () => {
  const list = [
    { at: 2, id: 'a' },
    { at: 1, id: 'b' },
    { at: 2, id: 'c' },
    { at: 1, id: 'd' },
  ];
  ObjectUtils.sort(list, 'at');
  // Array sorting is stable, so b stays before d, and a before c.
  expect(list.map(({ id }) => id).join('')).toBe('bdac');
});
