import type { Contract } from './contract/Contract';
import { confirmFirst } from './contract/confirmFirst';
import { contracts } from './contract/contracts';
import { type Field, readFields } from './contract/fields';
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

interface Name {
  /** What the service calls it, as far as we know. */
  agreedName?: string;
  within: () => Names;
}

/** Names in an answer. Those that no table lists stay. */
type Names = ReadonlyMap<string, Name>;

const records = new Set(contracts.flatMap((contract) => Object.keys(contract.records ?? {})));
const namesByPlace = new Map<string, Names>();

/** The names in a call's answer or in a record. */
function namesIn(contract: Contract, place: string, text = ''): Names {
  const key = `${contract.title} ${place}`;
  const names = namesByPlace.get(key) ?? readNames(contract, place, readFields(text, records));
  namesByPlace.set(key, names);
  return names;
}

/** A chapter's own record comes before those of the others. */
function recordNames(contract: Contract, record: string): Names {
  const owner = [contract, ...contracts].find((one) => one.records?.[record]) ?? contract;
  return namesIn(owner, record, owner.records?.[record]);
}

/** The names of several records in one place. */
function joinNames(...records: Names[]): Names {
  const joined = new Map<string, Name>();
  for (const [name, facts] of records.flatMap((names) => [...names])) {
    const known = joined.get(name);
    joined.set(name, known ? { ...facts, within: () => joinNames(known.within(), facts.within()) } : facts);
  }
  return joined;
}

function readNames(contract: Contract, place: string, fields: Field[]): Names {
  const fieldsToConfirm = (confirmFirst[contract.title] ?? []).filter(({ where }) => where === place);
  const isAgreed = ({ name, isOurs }: Field) =>
    !isOurs || fieldsToConfirm.some(({ names }) => names.match(/[\w-]+/g)?.includes(name));
  const withinOf = (field: Field): Names =>
    joinNames(
      ...field.records.map((record) => recordNames(contract, record)),
      readNames(contract, place, field.fields),
    );

  const groups: Field[][] = [];
  for (const field of fields) {
    if (field.isOther) groups.at(-1)?.push(field);
    else groups.push([field]);
  }
  const byName = new Map<string, Name>();
  for (const sameThing of groups) {
    // A record may stand alone or under a name.
    const [alone, named] = [sameThing.filter(({ name }) => !name), sameThing.filter(({ name }) => name)];
    for (const [name, facts] of alone.flatMap((field) => [...withinOf(field)])) byName.set(name, facts);
    for (const field of named) {
      const form = field.fields.length + field.records.length > 0 ? field : (named.at(-1) ?? field);
      const agreedName = isAgreed(field) ? field.name : named.find(isAgreed)?.name;
      let within: Names | undefined;
      byName.set(field.name, { agreedName, within: () => (within ??= withinOf(form)) });
    }
  }
  return byName;
}

const escapePattern = (text: string) => text.replace(/[.*+?^$()|[\]\\]/g, '\\$&');

const calls = contracts.flatMap((contract) =>
  Object.entries(contract.calls).map(([call, { reads }]) => {
    const [method, path] = call.replace(/\?$/, '').split(' ');
    const whole = path.startsWith('/v3/')
      ? contract.base.replace('/v2/', '/v3/') + path.slice(3)
      : contract.base + path;
    const parts = whole.split(/\{\w+\}/).map(escapePattern);
    return {
      service: contract.service,
      method,
      pattern: new RegExp(`^${parts.join('[^/]+')}$`),
      /** "/content/key/{site}-banners" is more exact than "/content/key/{item}". */
      exactness: parts.join('').length,
      isList: reads?.startsWith('[]') ?? false,
      names: () => namesIn(contract, call, reads),
    };
  }),
);

function findCall(service: string, method: string, path: string): (typeof calls)[number] | undefined {
  const [bestMatch] = calls
    .filter((call) => call.service === service && call.method === method && call.pattern.test(path))
    .sort((one, other) => other.exactness - one.exactness);
  if (bestMatch) return bestMatch;
  // Some calls are answered in either version, and the Broadleaf host forwards those for Hybris.
  if (path.includes('/v3/')) return findCall(service, method, path.replace('/v3/', '/v2/'));
  return service === 'broadleaf' ? findCall('commerce', method, path) : undefined;
}

/** The name under which a field is sent; none for one that is left out. */
type Naming = (key: string, names: Names) => string | undefined;

function renameFields(value: unknown, names: Names, nameOf: Naming): unknown {
  if (Array.isArray(value)) return value.map((item) => renameFields(item, names, nameOf));
  if (typeof value !== 'object' || value === null || names.size === 0) return value;
  const anyKey = [...names].find(([name]) => name.startsWith('['))?.[1];
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, field]) => {
      const facts = names.get(key) ?? anyKey;
      const name = anyKey && !names.has(key) ? key : nameOf(key, names);
      return name ? [[name, facts ? renameFields(field, facts.within(), nameOf) : field]] : [];
    }),
  );
}

/** What tells in any answer whether a change was refused, and why. */
const OUTCOME = ['success', 'subscriptionResult', 'status', 'message', 'error', 'errors', 'errorCode'];

/** The answer without the fields that no table lists: the real services may not have them. */
export async function withListedFields(answer: Response, service: string, method: string, path: string) {
  const call = findCall(service, method, path);
  const listed = call?.names();
  if (!listed?.size || !answer.ok || !answer.headers.get('content-type')?.includes('json')) return answer;
  const body = await answer.json();
  const keepListed: Naming = (key, names) => {
    const isOfEveryAnswer = OUTCOME.includes(key) || (call?.isList && Array.isArray(body[key]));
    return names.has(key) || (names === listed && isOfEveryAnswer) ? key : undefined;
  };
  return Response.json(renameFields(body, listed, keepListed), answer);
}

const nameAsAgreed: Naming = (key, names) =>
  names.has(key) ? (names.get(key)?.agreedName ?? `their-${key}`) : key;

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
  const body = isJson ? JSON.stringify(renameFields(await answer.json(), names, nameAsAgreed)) : answer.body;
  return new Response(body, { status: answer.status, headers });
}
