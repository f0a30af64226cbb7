import { expect, it } from 'vitest';

// The type stands here because Vitest would keep the list of a call with a type argument, even for a deleted file.
const files: Record<string, Record<string, object>> = import.meta.glob(['./*.ts', '!./*.test.ts'], {
  eager: true,
});

it('gives no name twice in a table', () => {
  const tables = Object.values(files)
    .flatMap(Object.entries<object>)
    .filter(([, table]) => typeof table === 'object');
  const alike = tables.flatMap(([table, members]) => {
    const values = Object.values(members);
    return Object.keys(members)
      .filter((_, index) => values.indexOf(values[index]) !== index)
      .map((name) => `${table}.${name}`);
  });
  expect(alike).toEqual([]);
});
