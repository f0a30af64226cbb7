import { expect, it } from 'vitest';

const files = import.meta.glob<Record<string, object>>(['./*.ts', '!./*.test.ts'], { eager: true });

it('gives no name twice in a table, except for two known pairs', () => {
  const tables = Object.values(files)
    .flatMap(Object.entries<object>)
    .filter(([, table]) => typeof table === 'object');
  const alike = tables.flatMap(([table, members]) => {
    const values = Object.values(members);
    return Object.keys(members)
      .filter((_, index) => values.indexOf(values[index]) !== index)
      .map((name) => `${table}.${name}`);
  });
  expect(alike.sort()).toEqual(['GAActions.addToBasket', 'GALabel.signUp']);
});
