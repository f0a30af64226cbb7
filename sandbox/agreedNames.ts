import { findCall, findName, type Names } from './contract/answerNames';
import { off } from './service';
import type { World } from './world';

/**
 * Where nobody could tell us a name, the sandbox has one of its own, and the tables in sandbox/contract/ mark it. With
 * this switch at the commerce gateway, answers have other names there, as those of the real services may. Names without
 * which nobody could buy anything stay. AGREED_NAMES=1 turns it on for every visitor, a test run for instance.
 */
export const agreedNamesSwitch = off('agreedNames', 'Services have other names where none was agreed');

export const hasAgreedNamesOnly = (world: World): boolean =>
  (world.settingsOf('commerce').switches.agreedNames ?? (process.env.AGREED_NAMES ? 'on' : 'off')) === 'on';

function renameFields(value: unknown, names: Names): unknown {
  if (Array.isArray(value)) return value.map((item) => renameFields(item, names));
  if (typeof value !== 'object' || value === null || names.size === 0) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => {
      const facts = names.get(key);
      const within = findName(names, key)?.within();
      return [
        facts ? (facts.agreedName ?? `their-${key}`) : key,
        within ? renameFields(field, within) : field,
      ];
    }),
  );
}

/** The answer to a call with agreed names only, in its body and in the address to which it redirects. */
export async function withAgreedNames(answer: Response, service: string, method: string, path: string) {
  const names = findCall(service, method, path)?.names();
  if (!names) return answer;
  const headers = new Headers(answer.headers);
  const [address, query] = headers.get('location')?.split('?') ?? [];
  if (query) {
    const agreedFields = [...new URLSearchParams(query)].filter(
      ([key]) => !names.has(key) || names.get(key)?.agreedName,
    );
    headers.set('location', `${address}?${new URLSearchParams(agreedFields)}`);
  }
  const isJson = headers.get('content-type')?.includes('json');
  const body = isJson ? JSON.stringify(renameFields(await answer.json(), names)) : answer.body;
  return new Response(body, { status: answer.status, headers });
}
