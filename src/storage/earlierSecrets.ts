import { parseJson } from '@/utils/parseJson';
import { LocalStorageKeys as Keys } from './LocalStorageKeys';
import { rootSecrets } from './rootSecrets';

/** Earlier releases kept the session among all other values. It moves to the credential store. */
async function takeSession(text: string): Promise<string> {
  const record = parseJson(text) as Record<string, string> | null;
  if (!record?.access_token) return text;
  const { password: _, ...session } = record;
  await rootSecrets.session.write(JSON.stringify(session));
  const { user_type, username, facebookToken, appleToken } = session;
  const sign_in_type = (facebookToken && 'facebook') || (appleToken && 'apple') || undefined;
  return JSON.stringify({ user_type, username, sign_in_type });
}

async function takeCookies(text: string): Promise<null> {
  const cookies = parseJson(text);
  if (typeof cookies === 'string') await rootSecrets.cookies.write(cookies);
  return null;
}

/** Former entries with secrets, with a function that cleans their text; null removes it. */
export const earlierSecrets: Partial<Record<string, (text: string) => Promise<string | null>>> = {
  [Keys.TOKEN]: takeSession,
  [Keys.COOKIE]: takeCookies,
};
