import { splitName } from './splitName';

type Name = Record<'firstName' | 'lastName' | 'fullName', string>;

/** Somebody's name, whole and in parts. Services send one of the two, or both. */
export function readName(record: object): Name {
  const { firstName = '', lastName = '', fullName } = record as Partial<Name>;
  if (fullName && !firstName && !lastName) return { ...splitName(fullName), fullName };
  // The first name may be the whole one.
  const isWhole = firstName.endsWith(` ${lastName}`);
  return {
    firstName,
    lastName,
    fullName: fullName || (isWhole ? firstName : `${firstName} ${lastName}`.trim()),
  };
}
