import { flagOf } from '@/utils/flagOf';
/**
 * One table makes a model: its JSON mapping in both directions, typed getters over private fields, fresh
 * defaults and the positional constructor.
 *
 *   export class Price extends model('Price', { value: number(), wasPrice: number().key('was_price') }, ['value']) {
 *     get isDiscounted() { return this.wasPrice > this.value; }
 *   }
 */

export interface Field<T, Settable extends boolean = false> {
  readonly fresh: () => T;
  /** Converts a JSON value, or throws a WrongType. */
  readonly read: (json: never) => T;
  readonly write?: (value: never) => unknown;
  readonly jsonKey?: string;
  readonly otherKey?: string;
  readonly needed?: boolean;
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
  fresh: () => T,
  read: (json: never) => T,
  write?: (value: never) => unknown,
): Field<T, false> => {
  const base = { fresh, read, write, settable: false as const };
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
      return { ...this, fresh: () => undefined } as never;
    },
    required() {
      return { ...this, needed: true };
    },
  };
};

/** Some services write numbers and flags as texts, or texts of digits alone as numbers. */
const plainForms = {
  string: (json: unknown) => (typeof json === 'number' ? String(json) : undefined),
  number: (json: unknown) => {
    const number = typeof json === 'string' && json.trim() ? Number(json.replaceAll(',', '')) : Number.NaN;
    return Number.isNaN(number) ? undefined : number;
  },
  boolean: flagOf,
};

const ofType =
  <T>(type: keyof typeof plainForms) =>
  (json: unknown): T => {
    const value = typeof json === type ? json : plainForms[type](json);
    if (value === undefined) throw new WrongType(`${type} expected, got ${JSON.stringify(json)}`);
    return value as T;
  };

/** JSON that was made from XML has "" for an empty list, and the bare member for a list of one. */
const membersOf = (json: unknown): unknown[] => (Array.isArray(json) ? json : json === '' ? [] : [json]);

const listOf =
  <T>(read: (json: never) => T) =>
  (json: unknown): T[] => {
    const list: T[] = [];
    for (const item of membersOf(json)) {
      if (item !== null && item !== undefined) list.push(read(item as never));
    }
    return list;
  };

/** The field may have been set to a model since. The store takes plain JSON only. */
const toJson = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(toJson);
  return isModel(value) ? writeModel(value) : value;
};

export const text = (fresh = '') => field<string>(() => fresh, ofType('string'));
export const number = (fresh = 0) => field<number>(() => fresh, ofType('number'));
export const flag = (fresh = false) => field<boolean>(() => fresh, ofType('boolean'));
/** An unchanged JSON value. Each model gets a new default. */
export const any = <T = unknown>(fresh: () => T = () => undefined as T) =>
  field<T>(fresh, (json: unknown) => json as T, toJson);
/** A list of plain values, kept as they came. */
export const values = <T = string>() =>
  field<T[]>(
    () => [],
    listOf((item: unknown) => item as T),
    toJson,
  );
/** The class is given as a function, so that models may name each other in any order. */
export const one = <M extends object>(type: () => ModelClass<M>) =>
  field<M>(
    () => blank(type()),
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
type ValueOf<F> = F extends { fresh: () => infer T } ? T : never;

export type Fields<T extends Table> = {
  readonly [K in keyof T as T[K]['settable'] extends true ? never : K]: ValueOf<T[K]>;
} & {
  [K in keyof T as T[K]['settable'] extends true ? K : never]: ValueOf<T[K]>;
};

// biome-ignore lint/suspicious/noExplicitAny: each model has its own arguments
export type ModelClass<M extends object> = new (...values: any[]) => M;
type Arguments<M, P extends readonly string[]> = {
  [I in keyof P]?: P[I] extends keyof M ? M[P[I]] : never;
};

interface ModelStatics {
  readonly jsonType: string;
  /** A model with this one's fields and computed getters, and more. */
  with<C extends ModelClass<object>, T extends Table, const P extends readonly string[] = []>(
    this: C,
    jsonType: string,
    table: T,
    positional?: P,
  ): (new (
    ...values: Arguments<Omit<InstanceType<C>, keyof T> & Fields<T>, P>
  ) => Omit<InstanceType<C>, keyof T> & Fields<T>) &
    ModelStatics;
}

export interface Row {
  stored: string;
  jsonKey: string;
  field: AnyField;
}
const ROWS = Symbol('rows');
const POSITIONAL = Symbol('positional');
type Stored = Record<string, unknown> & { [ROWS]: Row[]; [POSITIONAL]: readonly string[] };
type Described = { jsonType: string; prototype: Stored };

/** Every mapped field of a model, those of its base included. */
export const rowsOf = (type: ModelClass<object>): readonly Row[] => (type.prototype as Stored)[ROWS];

function fill(made: Stored): void {
  for (const { stored, field } of made[ROWS]) {
    const value = field.fresh();
    if (value !== undefined) made[stored] = value;
  }
}

class Model {
  static with(jsonType: string, table: Table, positional: readonly string[] = []) {
    return define(this, jsonType, table, positional);
  }
  constructor(...values: unknown[]) {
    const made = this as never as Stored;
    fill(made);
    // An argument that is left out sets its field to undefined, not to the default.
    made[POSITIONAL].forEach((name, index) => {
      made[`_${name}`] = values[index];
    });
  }
}

function define(base: typeof Model, jsonType: string, table: Table, positional: readonly string[]) {
  const type = class extends base {
    static readonly jsonType = jsonType;
  };
  const prototype = type.prototype as never as Stored;
  const rows = new Map((prototype[ROWS] ?? []).map((row) => [row.stored, row]));
  for (const [name, field] of Object.entries(table)) {
    const stored = `_${name}`;
    rows.set(stored, { stored, jsonKey: field.jsonKey ?? name, field });
    Object.defineProperty(prototype, name, {
      configurable: true,
      get(this: Stored) {
        return this[stored];
      },
      set: field.settable
        ? function (this: Stored, value: unknown) {
            this[stored] = value;
          }
        : undefined,
    });
  }
  prototype[ROWS] = [...rows.values()];
  prototype[POSITIONAL] = positional;
  return type;
}

export function model<T extends Table, const P extends readonly string[] = []>(
  jsonType: string,
  table: T,
  positional?: P,
): (new (...values: Arguments<Fields<T>, P>) => Fields<T>) & ModelStatics {
  return define(Model, jsonType, table, positional ?? []) as never;
}

const isModel = (value: unknown): value is object => Boolean((value as Stored | null | undefined)?.[ROWS]);

/** A model with all its defaults. The constructor would set missing arguments to undefined. */
function blank<M extends object>(type: ModelClass<M>): M {
  const made = Object.create(type.prototype);
  fill(made);
  return made;
}

/** Sets values by their getters' names, even without a setter. Meant for a model's own constructor. */
export function setFields<M extends object>(made: M, values: { [Name in keyof M]?: M[Name] }): void {
  for (const [name, value] of Object.entries(values)) (made as Stored)[`_${name}`] = value;
}

/** A copy of the model with some other values, named as its getters are. */
export function changed<M extends object>(made: M, values: { [Name in keyof M]?: M[Name] }): M {
  const copy = Object.assign(Object.create(Object.getPrototypeOf(made)), made) as M;
  setFields(copy, values);
  return copy;
}

/**
 * Missing and null keys keep their defaults, and unknown keys are dropped. A wrong type throws during development; a
 * released app uses the default.
 */
export function readModel<M extends object>(type: ModelClass<M>, json: unknown): M {
  const { jsonType, prototype } = type as never as Described;
  if (typeof json !== 'object' || json === null) throw new WrongType(`${jsonType} expected, got ${json}`);
  const made = Object.create(prototype) as Stored;
  const source = json as Record<string, unknown>;
  for (const { stored, jsonKey, field } of rowsOf(type)) {
    const value = source[jsonKey] ?? (field.otherKey && source[field.otherKey]);
    if (value === undefined || value === null) {
      if (field.needed) throw new MissingKey(`${jsonType}.${jsonKey} is missing`);
      const fresh = field.fresh();
      if (fresh !== undefined) made[stored] = fresh;
      continue;
    }
    try {
      made[stored] = field.read(value as never);
    } catch (error) {
      if (error instanceof MissingKey) throw error;
      if (__DEV__ || !(error instanceof WrongType)) {
        throw new WrongType(`${jsonType}.${jsonKey}: ${(error as Error).message}`);
      }
      made[stored] = field.fresh();
    }
  }
  return made as M;
}

export function writeModel(made: object): Record<string, unknown> {
  const source = made as Stored;
  const json: Record<string, unknown> = {};
  for (const { stored, jsonKey, field } of source[ROWS]) {
    const value = source[stored];
    if (value !== undefined) json[jsonKey] = field.write ? field.write(value as never) : value;
  }
  return json;
}
