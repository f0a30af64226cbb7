import { beforeEach, expect, it, vi } from 'vitest';
import { asyncStore } from '@/platform/AsyncStore';
import { keyValueStore } from '@/platform/KeyValueStore';

let brokenKey: string | undefined;
vi.mock('@/platform/AsyncStore', async (load) => {
  const platform = await load<typeof import('@/platform/AsyncStore')>();
  return {
    asyncStore: (name: string) => {
      const store = platform.asyncStore(name);
      const getItem = async (key: string) => {
        if (key === brokenKey) throw new Error('The disk does not answer');
        return store.getItem(key);
      };
      return { ...store, getItem };
    },
  };
});

const OLD = { flag: 'true', off: 'false', word: '"zento"', record: '{"value":"AE-DU"}' };
const VALUES = { flag: true, off: false, word: 'zento', record: { value: 'AE-DU' } };
const keys = Object.keys(OLD);

const start = async () => {
  vi.resetModules();
  return (await import('../LocalStorage')).LocalStorage;
};

beforeEach(async () => {
  brokenKey = undefined;
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  for (const [key, text] of Object.entries(OLD)) await asyncStore('hybris').setItem(key, text);
});

it('moves every value and empties the old store', async () => {
  expect(await (await start()).multiGet(keys)).toEqual(VALUES);
  expect(await asyncStore('hybris').getAllKeys()).toEqual([]);
  expect(keyValueStore('hybris').keys().sort()).toEqual([...keys].sort());
});

it.each(keys)('loses nothing when the move breaks at "%s", and the next start finishes it', async (key) => {
  brokenKey = key;
  const broken = await start();
  await broken.set('record', { value: 'AE-SH' });
  await broken.remove('off');
  brokenKey = undefined;
  expect(await broken.multiGet(keys)).toEqual({ flag: true, word: 'zento', record: { value: 'AE-SH' } });

  const next = await start();
  expect(await next.multiGet(keys)).toEqual({ flag: true, word: 'zento', record: { value: 'AE-SH' } });
  expect(await asyncStore('hybris').getAllKeys()).toEqual([]);
});

it('happens once: later starts leave the old store alone', async () => {
  await (await start()).set('word', 'pellan');
  await asyncStore('hybris').setItem('word', '"stale"');
  expect(await (await start()).get('word')).toBe('pellan');
  expect(await asyncStore('hybris').getItem('word')).toBe('"stale"');
});
