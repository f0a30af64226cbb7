import { beforeEach, expect, it, vi } from 'vitest';

/** A start of the app: nothing is left in memory, everything is in the phone's stores. */
async function start() {
  vi.resetModules();
  return import('./LocalStorage');
}

let app: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  app = await start();
});

it.each([
  ['a stored false', false],
  ['zero', 0],
  ['an empty text', ''],
  ['a text that looks like a flag', 'true'],
  ['a record', { value: 'AE-DU', label: 'دبي' }],
  ['a list', [['0001', 1700000000000]]],
])('%s is unchanged after a restart', async (_, value) => {
  await app.LocalStorage.set('key', value);
  app = await start();
  expect(await app.LocalStorage.get('key')).toStrictEqual(value);
  expect(await app.LocalStorage.get('never written')).toBeNull();
  expect(await app.LocalStorage.multiGet(['key', 'never written'])).toStrictEqual({ key: value });
});

it.each([
  ['a damaged text', 'defaultDepartment', '/department/men', null],
  ['half a record', 'TOKEN', '{"user_type":"regis', null],
  ['a record without what its readers need', 'TOKEN', '{"username":"sara@shopper.example"}', null],
  ['a number where a text belongs', 'GUEST_CART_GUID', '12345', '12345'],
  ['a text where a number belongs', 'deptSelectedTimeStamp', '"1700000000000"', 1700000000000],
  ['a word where a number belongs', 'VISIT_COUNTS', '"many"', null],
  [
    'a list with an odd entry',
    'RECENTLY_VIEWED_PRODUCTS',
    '[null,{"code":"1","customerId":"guest"}]',
    [{ code: '1', customerId: 'guest' }],
  ],
  ['a list as text, with an odd entry', 'GDMS_ORDER_RESCHEDULE_INFO', '"[7,[\\"0001\\",5]]"', [['0001', 5]]],
  ['an entry of another form', 'CART_ALERT', '{"cart":{"names":["Vase"]}}', null],
  ['a basket of another country', 'GUEST_CART_LEFT_kw', '[]', null],
  ['a list of products for reports, instead of a record', 'CUSTIMER_CART_INFO', '"[{}]"', null],
])('%s costs no more than itself', async (_, key, text, value) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  await (await (await import('./prepareStorage')).prepareStorage()).setItem(key, text);
  expect(await app.LocalStorage.get(key)).toEqual(value);
});

const full = new Error('The disk is full');
const phoneStorage = async () => (await import('./prepareStorage')).prepareStorage();

it('a value is stored and read although the phone refuses both at first', async () => {
  vi.spyOn(await phoneStorage(), 'setItem')
    .mockRejectedValueOnce(full)
    .mockRejectedValueOnce(full);
  await app.LocalStorage.set('key', 1);
  app = await start();
  vi.spyOn(await phoneStorage(), 'getItem')
    .mockRejectedValueOnce(full)
    .mockRejectedValueOnce(full);
  expect(await app.LocalStorage.get('key')).toBe(1);
});

it('on a full phone changes last until the app ends, and are stored with the first one that finds room', async () => {
  await app.LocalStorage.set('old', 1);
  const storage = await phoneStorage();
  const refusals = (['setItem', 'removeItem'] as const).map((name) =>
    vi.spyOn(storage, name).mockRejectedValue(full),
  );
  await app.LocalStorage.set('new', 1);
  await app.LocalStorage.set('new', 2);
  await app.LocalStorage.remove('old');
  const changed = { old: null, new: 2 };
  const read = async () => ({
    old: await app.LocalStorage.get('old'),
    new: await app.LocalStorage.get('new'),
  });
  expect(await read()).toEqual(changed);

  const running = app;
  app = await start();
  expect(await read()).toEqual({ old: 1, new: null });
  for (const refusal of refusals) refusal.mockRestore();
  await running.LocalStorage.set('another', 1);
  expect(await read()).toEqual(changed);
});

it('a value that the phone can’t read counts as missing', async () => {
  await app.LocalStorage.set('mine', 1);
  const { prepareStorage } = await import('./prepareStorage');
  vi.spyOn(await prepareStorage(), 'getItem').mockRejectedValue(new Error('The row is too big'));
  expect(await app.LocalStorage.get('mine')).toBeNull();
});

it('neither reads nor empties the store of the other root', async () => {
  const allKeys = ['async-hybris', 'kv-hybris', 'async-broadleaf', 'kv-broadleaf'].map(
    (name) => `zento/${name}/mine`,
  );
  await app.LocalStorage.set('mine', 1);
  const ownKeys = allKeys.filter((key) => localStorage.getItem(key) !== null);
  expect(ownKeys).toHaveLength(1);
  for (const key of allKeys) localStorage.setItem(key, '2');
  await app.LocalStorage.reset();
  expect(allKeys.filter((key) => localStorage.getItem(key) === null)).toEqual(ownKeys);
});
