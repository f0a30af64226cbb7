import { numberOf } from '@/utils/numberOf';
import { removeEmptyValues } from './removeEmptyValues';

const wordsOf = (text: string): ReadonlySet<string> => new Set(text.toLowerCase().trim().split(/\s+/));

/** What names of numbers end in: "price" stands for "totalPrice" and "total_price", too. */
const NUMBERS = wordsOf(`
  amount balance cashback charge cost count counts credit discount displayOrder distance entryNumber fee lat latitude
  level lng longitude minutes numberOfInstallments pageNumber points price qtyOrder quantity range rate rating ratings
  redeemability refund resStatus saving seconds stock tax tenure threshold thresholdPercentageForCartUpsell
  thresholdValueForQualifyingTrxn total totalPages totalRecords totalResults version
`);

/** What names of ids end in, and of other texts that may consist of digits. */
const TEXTS = wordsOf(`
  code codeUsed id label landmark line1 line2 line3 mobile name number phone pk product reference sku variant
`);

type Type = 'number' | 'text' | 'any';

function findType(name: string): Type {
  // A product's choices have names like "Amount" and "Size", and any values.
  if (/^[A-Z]/.test(name)) return 'any';
  // The longest ending decides: "orderEntryNumber" is an "entryNumber", and no other "number".
  const words = name.split(/_|(?=[A-Z])/);
  for (const at of words.keys()) {
    const ending = words.slice(at).join('').toLowerCase();
    if (NUMBERS.has(ending)) return 'number';
    if (TEXTS.has(ending)) return 'text';
  }
  return 'any';
}

/** A listing has the same few names thousands of times. */
const foundTypes = new Map<string, Type>();

function typeOf(name: string, record: object): Type {
  if (name === 'value') {
    if ('currencyIso' in record) return 'number';
    return 'label' in record || 'nameLabel' in record ? 'text' : 'any';
  }
  const type = foundTypes.get(name) ?? findType(name);
  foundTypes.set(name, type);
  return type;
}

/**
 * Services may write numbers as texts, and texts of digits as numbers. Models convert both. This does the same for
 * what is read without a model: amounts become numbers, ids and the items of lists texts. Other names keep their
 * values. Changes the given response itself.
 */
export function unifyTypes<Answer>(response: Answer, listName = ''): Answer {
  if (typeof response !== 'object' || response === null) return response;
  const record = response as Record<string, unknown>;
  const isList = Array.isArray(response);
  for (const key of Object.keys(record)) {
    const value = record[key];
    // The items of a list go by its name, and so do counts like { 5: 12 } and the choices of a variant.
    const name = isList || /^\d/.test(key) || listName === 'optionValues' ? listName : key;
    if (typeof value === 'object') unifyTypes(value, name);
    else if (typeof value === 'string') {
      if (typeOf(name, record) === 'number') record[key] = numberOf(value) ?? value;
    } else if (typeof value === 'number') {
      const type = typeOf(isList ? name : key, record);
      if (type === 'text' || (isList && type === 'any')) record[key] = String(value);
    }
  }
  return response;
}

/** The same treatment for what comes on a page or in a failed call: one type for each field, and no nulls. */
export const unifyResponse = <Response>(response: Response): Response =>
  removeEmptyValues(unifyTypes(response));
