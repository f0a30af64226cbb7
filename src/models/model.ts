import { type DateInput, momentOf } from '@/utils/dates';
import { flagOf } from '@/utils/flagOf';
import { isRecord } from '@/utils/isRecord';
import { type Amount, readAmount } from '@/utils/money';
import { numberOf } from '@/utils/numberOf';
/**
 * One table makes a model: its JSON mapping in both directions, typed getters over private fields, and fresh defaults.
 *
 *   export class Price extends model('Price', { value: number(), wasPrice: number().key('was_price') }) {
 *     get isDiscounted() { return this.wasPrice > this.value; }
 *   }
 */

export interface Field<T, Settable extends boolean = false> {
  readonly createDefault: () => T;
  /** Converts a JSON value, or throws a WrongType. */
  readonly read: (json: never) => T;
  readonly write?: (value: never) => unknown;
  readonly jsonKey?: string;
  readonly otherKey?: string;
  readonly isRequired?: boolean;
  readonly settable: Settable;
  /** JSON key, where it differs from the getter's name. */
  key(name: string): Field<T, Settable>;
  /** Another back end's key, used when the first one is missing. */
  or(name: string): Field<T, Settable>;
  /** Offers a setter beside the getter. */
  withSetter(): Field<T, true>;
  /** Stays undefined until a value arrives. */
  orNothing(): Field<T | undefined, Settable>;
  /** Reading a record without this key fails, in a released app too. */
  required(): Field<T, Settable>;
}

class WrongType extends Error {}
class MissingKey extends Error {}

const field = <T>(
  createDefault: () => T,
  read: (json: never) => T,
  write?: (value: never) => unknown,
): Field<T, false> => {
  const base = { createDefault, read, write, settable: false as const };
  return {
    ...base,
    key(name) {
      return { ...this, jsonKey: name };
    },
    or(name) {
      return { ...this, otherKey: name };
    },
    withSetter() {
      return { ...this, settable: true } as never;
    },
    orNothing() {
      return { ...this, createDefault: () => undefined } as never;
    },
    required() {
      return { ...this, isRequired: true };
    },
  };
};

/** Some services write numbers and flags as texts, or texts of digits alone as numbers. */
const converters = {
  string: (json: unknown) => (typeof json === 'number' ? String(json) : undefined),
  number: numberOf,
  boolean: flagOf,
};

const readType =
  <T>(type: keyof typeof converters) =>
  (json: unknown): T => {
    const value = typeof json === type ? json : converters[type](json);
    if (value === undefined) throw new WrongType(`${type} expected, got ${JSON.stringify(json)}`);
    return value as T;
  };

/** JSON that was made from XML has "" for an empty list, and the bare member for a list of one. */
const asList = (json: unknown): unknown[] => (Array.isArray(json) ? json : json === '' ? [] : [json]);

const listOf =
  <T>(read: (json: never) => T) =>
  (json: unknown): T[] => {
    const list: T[] = [];
    for (const item of asList(json)) {
      if (item !== null && item !== undefined) list.push(read(item as never));
    }
    return list;
  };

/** The field may have been set to a model since. The store takes plain JSON only. */
const toJson = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(toJson);
  return isModel(value) ? writeModel(value) : value;
};

export const text = (defaultValue = '') => field<string>(() => defaultValue, readType('string'));
export const number = (defaultValue = 0) => field<number>(() => defaultValue, readType('number'));
/** An amount of money, which may also come as a price text or a record. */
export const amount = () =>
  field<number>(
    () => 0,
    (json: Amount) => readAmount(json) ?? 0,
  );
/** A moment in milliseconds, from any form of a date; 0 for none. */
export const moment = () =>
  field<number>(
    () => 0,
    (json: DateInput) => momentOf(json) || 0,
  );
export const flag = (defaultValue = false) => field<boolean>(() => defaultValue, readType('boolean'));
/** An unchanged JSON value. Each model gets a new default. */
export const any = <T = unknown>(createDefault: () => T = () => undefined as T) =>
  field<T>(createDefault, (json: unknown) => json as T, toJson);
/** A list of texts. Those of digits alone may come as numbers. */
export const texts = () => field<string[]>(() => [], listOf(readType<string>('string')));
/** A list of plain values, kept as they came. */
export const values = <T>() =>
  field<T[]>(
    () => [],
    listOf((item: unknown) => item as T),
    toJson,
  );
const recordsIn = (json: unknown): Json[] => asList(json).filter(isRecord);
/** A list of records whose fields editors choose. Anything else in it is left out. */
export const records = () => field<Json[]>(() => [], recordsIn, toJson);
/** The class is given as a function, so that models may name each other in any order. */
export const one = <M extends object>(type: () => ModelClass<M>) =>
  field<M>(
    () => new (type())(),
    (json: unknown) => readModel(type(), json),
    toJson,
  );
export const list = <M extends object>(type: () => ModelClass<M>) =>
  field<M[]>(
    () => [],
    listOf((item: unknown) => readModel(type(), item)),
    toJson,
  );

// biome-ignore lint/suspicious/noExplicitAny: any field fits a table
type AnyField = Field<any, boolean>;
type Table = Record<string, AnyField>;
type ValueOf<F> = F extends { createDefault: () => infer T } ? T : never;

export type Fields<T extends Table> = {
  readonly [K in keyof T as T[K]['settable'] extends true ? never : K]: ValueOf<T[K]>;
} & {
  [K in keyof T as T[K]['settable'] extends true ? K : never]: ValueOf<T[K]>;
};

// biome-ignore lint/suspicious/noExplicitAny: each model has its own arguments
export type ModelClass<M extends object> = new (...values: any[]) => M;

interface ModelStatics {
  readonly jsonType: string;
  /** A model with this one's fields and computed getters, and more. */
  with<C extends ModelClass<object>, T extends Table>(
    this: C,
    jsonType: string,
    table: T,
  ): (new (
    values?: Partial<Omit<InstanceType<C>, keyof T> & Fields<T>>,
  ) => Omit<InstanceType<C>, keyof T> & Fields<T>) &
    ModelStatics;
}

export interface Row {
  privateName: string;
  jsonKey: string;
  field: AnyField;
}
const ROWS = Symbol('rows');
type Stored = Record<string, unknown> & { [ROWS]: Row[] };
type Json = Record<string, unknown>;
type Described = { jsonType: string; prototype: Stored; unify?: (record: Json) => Json };

/** Every mapped field of a model, those of its base included. */
export const mappedFields = (type: ModelClass<object>): readonly Row[] => (type.prototype as Stored)[ROWS];

class Model {
  static with(jsonType: string, table: Table) {
    return define(this, jsonType, table);
  }
  /** Takes values by their getters' names. All other fields have their defaults. */
  constructor(values: object = {}) {
    const instance = this as never as Stored;
    for (const { privateName, field } of instance[ROWS]) {
      const value = field.createDefault();
      if (value !== undefined) instance[privateName] = value;
    }
    setFields(instance, values);
  }
}

function define(base: typeof Model, jsonType: string, table: Table) {
  const type = class extends base {
    static readonly jsonType = jsonType;
  };
  const prototype = type.prototype as never as Stored;
  const rows = new Map((prototype[ROWS] ?? []).map((row) => [row.privateName, row]));
  for (const [name, field] of Object.entries(table)) {
    const privateName = `_${name}`;
    rows.set(privateName, { privateName, jsonKey: field.jsonKey ?? name, field });
    Object.defineProperty(prototype, name, {
      configurable: true,
      get(this: Stored) {
        return this[privateName];
      },
      set: field.settable
        ? function (this: Stored, value: unknown) {
            this[privateName] = value;
          }
        : undefined,
    });
  }
  prototype[ROWS] = [...rows.values()];
  return type;
}

export function model<T extends Table>(
  jsonType: string,
  table: T,
): (new (values?: Partial<Fields<T>>) => Fields<T>) & ModelStatics {
  return define(Model, jsonType, table) as never;
}

const isModel = (value: unknown): value is object => Boolean((value as Stored | null | undefined)?.[ROWS]);

/** Sets values by their getters' names, even without a setter. Meant for a model's own constructor. */
export function setFields<M extends object>(instance: M, values: { [Name in keyof M]?: M[Name] }): void {
  for (const [name, value] of Object.entries(values)) (instance as Stored)[`_${name}`] = value;
}

/** A copy of the model with some other values, named as its getters are. */
export function copyWith<M extends object>(instance: M, values: { [Name in keyof M]?: M[Name] }): M {
  const copy = Object.assign(Object.create(Object.getPrototypeOf(instance)), instance) as M;
  setFields(copy, values);
  return copy;
}

/**
 * Missing and null keys keep their defaults, and unknown keys are dropped. A wrong type throws during development; a
 * released app uses the default. A model whose services send different forms has a static `unify`, which gives the
 * table's.
 */
export function readModel<M extends object>(type: ModelClass<M>, json: unknown): M {
  const { jsonType, prototype, unify = (record) => record } = type as never as Described;
  if (typeof json !== 'object' || json === null) throw new WrongType(`${jsonType} expected, got ${json}`);
  const instance = Object.create(prototype) as Stored;
  const source = unify(json as Json);
  for (const { privateName, jsonKey, field } of mappedFields(type)) {
    const value = source[jsonKey] ?? (field.otherKey && source[field.otherKey]);
    if (value === undefined || value === null) {
      if (field.isRequired) throw new MissingKey(`${jsonType}.${jsonKey} is missing`);
      const defaultValue = field.createDefault();
      if (defaultValue !== undefined) instance[privateName] = defaultValue;
      continue;
    }
    try {
      instance[privateName] = field.read(value as never);
    } catch (error) {
      if (error instanceof MissingKey) throw error;
      if (__DEV__ || !(error instanceof WrongType)) {
        throw new WrongType(`${jsonType}.${jsonKey}: ${(error as Error).message}`);
      }
      instance[privateName] = field.createDefault();
    }
  }
  return instance as M;
}

export function writeModel(instance: object): Record<string, unknown> {
  const source = instance as Stored;
  const json: Record<string, unknown> = {};
  for (const { privateName, jsonKey, field } of source[ROWS]) {
    const value = source[privateName];
    if (value !== undefined) json[jsonKey] = field.write ? field.write(value as never) : value;
  }
  return json;
}

export const readModels = <M extends object>(type: ModelClass<M>, json: readonly unknown[]): M[] =>
  json.map((item) => readModel(type, item));
