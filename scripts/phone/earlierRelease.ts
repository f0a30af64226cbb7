import type { Step } from './steps';

const OWN_STORES = { hybris: 'mmkv-hybris', broadleaf: 'async-broadleaf' };

/** Moves the stored data to its place in earlier releases: one storage for both roots and for secrets. */
export const asEarlierRelease: Step = async ({ bundle: { root }, store }) => {
  const [current, secrets, legacy] = [OWN_STORES[root], 'secrets', 'async'].map(store);
  const secret = (name: string) => {
    const entry = secrets.get(`${root}.${name}`) as { password: string } | undefined;
    secrets.delete(`${root}.${name}`);
    return entry?.password ?? '';
  };
  for (const [key, text] of current) legacy.set(key, text);
  legacy.set('TOKEN', secret('session'));
  legacy.set('COOKIE', JSON.stringify(secret('cookies')));
  current.clear();
  store('mmkv-migration').clear();
};
