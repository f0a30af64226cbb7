import type { Contract } from './contract/Contract';
import { cardGateways } from './contract/cardGateways';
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
      title: contract.title,
      name: call,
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

/** A name that stands for many: "[sku]" for any, "badge*" for those that begin so. */
const findPattern = (names: Names, key: string) =>
  [...names].find(
    ([name]) => name.startsWith('[') || (name.endsWith('*') && key.startsWith(name.slice(0, -1))),
  )?.[1];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Where an answer has fields that no table lists: "entries[].product.id". */
function findUnlisted(value: unknown, names: Names, place = ''): string[] {
  if (Array.isArray(value)) return value.flatMap((item) => findUnlisted(item, names, `${place}[]`));
  if (!isRecord(value) || names.size === 0) return [];
  return Object.entries(value).flatMap(([key, field]) => {
    const facts = names.get(key) ?? findPattern(names, key);
    const fieldPlace = place ? `${place}.${key}` : key;
    return facts ? findUnlisted(field, facts.within(), fieldPlace) : [fieldPlace];
  });
}

/** What tells in any answer whether a change was refused, and why. */
const OUTCOME = ['success', 'subscriptionResult', 'status', 'message', 'error', 'errors', 'errorCode'];

/**
 * What the tables in sandbox/contract/ lack: a call, or fields that the sandbox sends. The real services are built after
 * these tables, so there it would be missing.
 */
export async function findGaps(answer: Response, service: string, method: string, path: string) {
  const call = findCall(service, method, path);
  // A gateway is at any address that the shop names.
  const isDescribed = service !== cardGateways.service && contracts.some((one) => one.service === service);
  if (!call) return isDescribed ? [`No table in sandbox/contract/ has ${method} ${path} (${service})`] : [];
  if (!call.names().size || !answer.ok || !answer.headers.get('content-type')?.includes('json')) return [];
  const body = await answer.clone().json();
  const isOfEveryAnswer = (field: string) =>
    OUTCOME.includes(field) || (call.isList && Array.isArray(body[field]));
  return [...new Set(findUnlisted(body, call.names()))]
    .filter((field) => !isOfEveryAnswer(field))
    .map((field) => `The table "${call.title}" in sandbox/contract/ lacks ${field} in ${call.name}`);
}

function renameFields(value: unknown, names: Names): unknown {
  if (Array.isArray(value)) return value.map((item) => renameFields(item, names));
  if (!isRecord(value) || names.size === 0) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => {
      const facts = names.get(key);
      const within = (facts ?? findPattern(names, key))?.within();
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
