import { expect, it } from 'vitest';
import * as AppConstants from '@/utils/AppConstants';

it('tells the members of a table apart, save those that mean the same', () => {
  const tables = Object.entries(AppConstants).filter(([, table]) => typeof table === 'object');
  const alike = tables.flatMap(([table, members]) => {
    const values = Object.values(members);
    return Object.keys(members)
      .filter((_, index) => values.indexOf(values[index]) !== index)
      .map((name) => `${table}.${name}`);
  });
  expect(alike.sort()).toEqual(['GAActions.addToBasket', 'GALabel.signUp']);
});
