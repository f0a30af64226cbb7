import { legacyStore } from '@/platform/AsyncStore';
import { isHybris } from '@/root';
import { parseJson } from '@/utils/parseJson';
import { LocalStorageKeys as Keys } from './LocalStorageKeys';
import { rootSecrets } from './rootSecrets';
import { SharedStorage } from './SharedStorage';
import { SharedStorageKeys } from './SharedStorageKeys';

/** Throws if the phone can't store the text, which then stays where it is. */
async function moveTo({ write }: (typeof rootSecrets)['session'], text: string): Promise<void> {
  if (!(await write(text))) throw new Error('The credential store takes no session');
}

async function moveSession(): Promise<void> {
  const record = parseJson(await legacyStore.getItem(Keys.TOKEN)) || {};
  const { password: _, ...session } = record as Partial<Record<string, string>>;
  const { user_type = 'guest', username, facebookToken, appleToken } = session;
  if (user_type === 'guest' && (await rootSecrets.cookies.read())) {
    // Only members have cookies. Earlier releases of Broadleaf may have stored nothing else of their session.
    await legacyStore.setItem(Keys.TOKEN, JSON.stringify({ user_type: 'registered' }));
    return;
  }
  if (!session.access_token) return;
  await moveTo(rootSecrets.session, JSON.stringify(session));
  const sign_in_type = (facebookToken && 'facebook') || (appleToken && 'apple') || undefined;
  await legacyStore.setItem(Keys.TOKEN, JSON.stringify({ user_type, username, sign_in_type }));
}

/** Only Broadleaf has them. Some releases kept them among the host app's entries. */
async function moveCookies(): Promise<void> {
  const cookies =
    parseJson(await legacyStore.getItem(Keys.COOKIE)) || (await SharedStorage.get(SharedStorageKeys.COOKIE));
  if (!isHybris && cookies && typeof cookies === 'string') await moveTo(rootSecrets.cookies, cookies);
  await legacyStore.removeItem(Keys.COOKIE);
  await SharedStorage.remove(SharedStorageKeys.COOKIE);
  await SharedStorage.remove(SharedStorageKeys.TOKEN);
}

/** Moves the session of an earlier release to the credential store. */
export async function moveSecrets(): Promise<void> {
  // The cookies first, because a full phone can't change the session's entry.
  await moveCookies();
  await moveSession();
}

export const removeSecrets = (): Promise<void> => legacyStore.removeMany([Keys.TOKEN, Keys.COOKIE]);
