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
  /** Gives the value of a JSON value, or throws a WrongType. */
  readonly read: (json: never) => T;
  readonly write?: (value: never) => unknown;
  readonly jsonKey?: string;
  readonly settable: Settable;
  /** Another JSON key than the getter's name. */
  key(name: string): Field<T, Settable>;
  /** Offers a setter beside the getter. */
  withSetter(): Field<T, true>;
  /** Holds no value until one arrives. */
  orNothing(): Field<T | undefined, Settable>;
}

class WrongType extends Error {}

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
    withSetter() {
      return { ...this, settable: true } as never;
    },
    orNothing() {
      return { ...this, fresh: () => undefined } as never;
    },
  };
};

const ofType =
  <T>(type: 'string' | 'number' | 'boolean') =>
  (json: unknown): T => {
    if (typeof json !== type) throw new WrongType(`${type} expected, got ${JSON.stringify(json)}`);
    return json as T;
  };

const listOf = <T>(read: (json: never) => T) => {
  return (json: unknown): T[] => {
    if (!Array.isArray(json)) throw new WrongType(`list expected, got ${JSON.stringify(json)}`);
    return json.map((item) => read(item as never));
  };
};

export const text = (fresh = '') => field<string>(() => fresh, ofType('string'));
export const number = (fresh = 0) => field<number>(() => fresh, ofType('number'));
export const flag = (fresh = false) => field<boolean>(() => fresh, ofType('boolean'));
/** A JSON value kept as it came; its default is made anew for each model. */
export const any = <T = unknown>(fresh: () => T = () => undefined as T) =>
  field<T>(fresh, (json: unknown) => json as T);
/** A list of plain values, kept as they came. */
export const values = <T = string>() =>
  field<T[]>(
    () => [],
    listOf((item: unknown) => item as T),
  );
/** The class is given as a function, so that models may name each other in any order. */
export const one = <M extends object>(type: () => ModelClass<M>) =>
  field<M>(
    () => new (type())(),
    (json: unknown) => readModel(type(), json),
    (value: M) => writeModel(value),
  );
export const list = <M extends object>(type: () => ModelClass<M>) =>
  field<M[]>(
    () => [],
    listOf((item: unknown) => readModel(type(), item)),
    (value: M[]) => value?.map(writeModel),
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

interface Row {
  stored: string;
  jsonKey: string;
  field: AnyField;
}
const ROWS = Symbol('rows');
type Described = { prototype: { [ROWS]: Row[] } };
type Stored = Record<string, unknown> & { [ROWS]: Row[] };

function fill(target: Stored): void {
  for (const { stored, field } of target[ROWS]) target[stored] = field.fresh();
}

function define(base: ModelClass<object>, jsonType: string, table: Table, positional: readonly string[]) {
  const Model = class extends base {
    static readonly jsonType = jsonType;
    static with(type: string, more: Table, names: readonly string[] = []) {
      return define(this as ModelClass<object>, type, more, names);
    }
    constructor(...values: unknown[]) {
      super();
      fill(this as never);
      // A value left out leaves its field without one, not with the default.
      positional.forEach((name, index) => {
        if (values.length > 0) (this as never as Stored)[`_${name}`] = values[index];
      });
    }
  };
  const prototype = Model.prototype as never as Stored;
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
  return Model;
}

export function model<T extends Table, const P extends readonly string[] = []>(
  jsonType: string,
  table: T,
  positional?: P,
): (new (...values: Arguments<Fields<T>, P>) => Fields<T>) & ModelStatics {
  return define(Object, jsonType, table, positional ?? []) as never;
}

/**
 * Missing and null keys keep their defaults, unknown keys are dropped. A wrong type is a fault to find while
 * developing; a released app keeps the default and goes on.
 */
export function readModel<M extends object>(type: ModelClass<M>, json: unknown): M {
  if (typeof json !== 'object' || json === null) throw new WrongType(`${type.name} expected, got ${json}`);
  // Not through the constructor: its positional values would wipe the defaults.
  const made = Object.create(type.prototype) as Stored;
  const source = json as Record<string, unknown>;
  for (const { stored, jsonKey, field } of (type as never as Described).prototype[ROWS]) {
    const value = source[jsonKey];
    if (value === undefined || value === null) {
      made[stored] = field.fresh();
      continue;
    }
    try {
      made[stored] = field.read(value as never);
    } catch (error) {
      if (__DEV__ || !(error instanceof WrongType)) {
        throw new WrongType(`${type.name}.${jsonKey}: ${(error as Error).message}`);
      }
      made[stored] = field.fresh();
    }
  }
  return made as M;
}

export function writeModel(instance: object): Record<string, unknown> {
  const json: Record<string, unknown> = {};
  const source = instance as Stored;
  for (const { stored, jsonKey, field } of source[ROWS]) {
    const value = source[stored];
    if (value === undefined) continue;
    json[jsonKey] = field.write && value !== null ? field.write(value as never) : value;
  }
  return json;
}
