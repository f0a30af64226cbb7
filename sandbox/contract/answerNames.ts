import type { Contract } from './Contract';
import { confirmFirst } from './confirmFirst';
import { contracts, homeOf } from './contracts';
import { type Field, readFields } from './fields';

interface Name {
  /** What the service calls it, as far as we know. */
  agreedName?: string;
  within: () => Names;
}

/** Names in an answer. Those that no table lists stay. */
export type Names = ReadonlyMap<string, Name>;

const records = new Set(contracts.flatMap((contract) => Object.keys(contract.records ?? {})));
const namesByPlace = new Map<string, Names>();

/** The names in a call's answer or in a record. */
function namesIn(contract: Contract, place: string, text = ''): Names {
  const key = `${contract.title} ${place}`;
  const names = namesByPlace.get(key) ?? readNames(contract, place, readFields(text, records));
  namesByPlace.set(key, names);
  return names;
}

function recordNames(contract: Contract, record: string): Names {
  const home = homeOf(record, contract);
  return namesIn(home, record, home.records?.[record]);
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

export function findCall(service: string, method: string, path: string): (typeof calls)[number] | undefined {
  const [bestMatch] = calls
    .filter((call) => call.service === service && call.method === method && call.pattern.test(path))
    .sort((one, other) => other.exactness - one.exactness);
  if (bestMatch) return bestMatch;
  // Some calls are answered in either version, and the Broadleaf host forwards those for Hybris.
  if (path.includes('/v3/')) return findCall(service, method, path.replace('/v3/', '/v2/'));
  return service === 'broadleaf' ? findCall('commerce', method, path) : undefined;
}

/** What is known of a field. A name may stand for many: "[sku]" for any, "badge*" for those that begin so. */
export const findName = (names: Names, key: string): Name | undefined =>
  names.get(key) ??
  [...names].find(
    ([name]) => name.startsWith('[') || (name.endsWith('*') && key.startsWith(name.slice(0, -1))),
  )?.[1];
