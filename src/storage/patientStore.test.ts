import { expect, test } from 'vitest';
import { patientStore } from './patientStore';

test('an entry that is too large for the phone delays no others', async () => {
  const stored = new Map<string, string>();
  const store = patientStore({
    read: async (name) => stored.get(name),
    write: async (name, text) => {
      if (name === 'large') throw new Error('The disk is full');
      stored.set(name, text);
    },
  });
  expect(await store.set('large', 'text')).toBe(false);
  const start = Date.now();
  for (let at = 0; at < 10; at += 1) expect(await store.set(`small ${at}`, 'text')).toBe(true);
  expect(Date.now() - start).toBeLessThan(400);
  expect(await store.get('large')).toBe('text');
});
