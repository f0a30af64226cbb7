import { expect, test } from 'vitest';
import { sharedRead } from './sharedRead';

/** Reads whose answers the test provides. */
function prepare() {
  const reads: { resolve: (answer: string) => void; reject: (error: Error) => void }[] = [];
  let shopper = 'Layla';
  const shared = sharedRead(
    () => new Promise<string>((resolve, reject) => reads.push({ resolve, reject })),
    () => shopper,
  );
  return {
    ...shared,
    reads,
    signIn(name: string) {
      shopper = name;
    },
  };
}

test('simultaneous callers share a read, and a later one starts another', async () => {
  const { read, reads } = prepare();
  const both = Promise.all([read(), read()]);
  reads[0].resolve('first');
  expect(await both).toEqual(['first', 'first']);
  read();
  expect(reads).toHaveLength(2);
});

test('an answer is known until something changes', async () => {
  const { read, latest, changed, reads } = prepare();
  read();
  reads[0].resolve('first');
  expect([await latest(), await latest()]).toEqual(['first', 'first']);
  expect(reads).toHaveLength(1);
  changed();
  latest();
  reads[1].reject(new Error('No answer'));
  await latest().catch(() => undefined);
  latest();
  expect(reads).toHaveLength(3);
});

test.each(['answers', 'fails'])(
  'a read begun before a change, which %s late, returns the newest answer',
  async (end) => {
    const { read, changed, reads } = prepare();
    const before = read();
    changed();
    const after = read();
    reads[1].resolve('changed');
    expect(await after).toBe('changed');
    if (end === 'fails') reads[0].reject(new Error('Too late'));
    else reads[0].resolve('old');
    expect(await before).toBe('changed');
  },
);

test('a shopper does not get the answer for another one', async () => {
  const { read, reads, signIn } = prepare();
  const hers = read();
  signIn('Omar');
  const his = read();
  reads[0].resolve('her lists');
  reads[1].resolve('his lists');
  expect(await Promise.all([hers, his])).toEqual(['her lists', 'his lists']);
});
