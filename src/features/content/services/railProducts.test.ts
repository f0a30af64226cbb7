/*
 * Checks that codesOf gives clean strings under either field name: [1, '', null, '2'] becomes
 * ['1', '2'].
 */
import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { CMSComponent } from '../models/CMSComponent';
import { codesOf } from './railProducts';

test.each(['productCodes', 'products'])(
  'the codes of a rail (%s) may come as numbers, and rows that editors left empty are no products',
  (name) => {
    const component = readModel(CMSComponent, { [name]: [1, '', null, '2'] });
    expect(codesOf(component)).toEqual(['1', '2']);
  },
);
