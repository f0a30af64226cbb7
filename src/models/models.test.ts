import { expect, test } from 'vitest';
import { type ModelClass, mappedFields, type Row, readModel, writeModel } from './model';

type AnyModel = ModelClass<object> & { jsonType: string };
type Json = Record<string, unknown>;

// The type stands here because Vitest would keep the list of a call with a type argument, even for a deleted file.
const files: Record<string, Json> = import.meta.glob(['./*.ts', '!./*.test.ts'], { eager: true });
const models = Object.values(files)
  .flatMap((file) => Object.values(file))
  .filter((value): value is AnyModel => typeof value === 'function' && 'jsonType' in value);

const takes = ({ field }: Row, json: unknown): unknown => {
  try {
    return field.read(json as never);
  } catch {
    return undefined;
  }
};
const isModel = (value: unknown): value is object => 'jsonType' in Object(value).constructor;

/** A value that the field accepts, other than its default. */
function sample(row: Row, depth: number): unknown {
  const name = `some ${row.jsonKey}`;
  if (takes(row, name) === name) return name;
  if (takes(row, 7) === 7) return 7;
  if (takes(row, true) === true) return !row.field.createDefault();
  const nested = (instance: object) => (depth > 0 ? jsonOf(instance.constructor as AnyModel, depth - 1) : {});
  const one = takes(row, {});
  if (isModel(one)) return nested(one);
  const [item] = (takes(row, [{}]) as unknown[] | undefined) ?? [];
  return isModel(item) ? [nested(item)] : [(takes(row, [name]) as unknown[])[0] ?? item];
}

function jsonOf(type: AnyModel, depth = 1): Json {
  return Object.fromEntries(mappedFields(type).map((row) => [row.jsonKey, sample(row, depth)]));
}

test.each(models.map((type) => [type.jsonType, type] as const))(
  '%s writes the same JSON that it has read, with any key missing',
  (_, type) => {
    const full = jsonOf(type);
    expect(Object.keys(full)).toHaveLength(mappedFields(type).length);
    for (const missing of [undefined, ...Object.keys(full)]) {
      const { [missing ?? '']: _left, ...partialJson } = full;
      const read = readModel(type, partialJson);
      const written = writeModel(read);
      expect(written).toMatchObject(partialJson);
      expect(JSON.parse(JSON.stringify(written))).toStrictEqual(written);
      expect(readModel(type, written)).toEqual(read);
    }
  },
);
