import { numberOf } from '@/utils/numberOf';

/** Names that hold numbers. An "account" is no count. */
const NUMBERS =
  /^(?:discount|displayOrder|lat|latitude|lng|longitude|numberOf\w+|qty_order|redeemability|resStatus|tenure|threshold\w+|total\w+|version)$|(?:[aA]mount|[bB]alance|[cC]harge|[cC]ost|(?<![cs])[cC]ounts?|[dD]istance|[eE]ntryNumber|[fF]ee|[lL]evel|[mM]inutes|[pP]oints|[pP]rice|[qQ]uantity|[rR]ange|[rR]ate|[rR]atings?|[sS]aving|[sS]econds|[sS]tock|[tT]ax|[tT]hreshold|[tT]otal)$/;

/** Names that hold ids and other texts that may consist of digits. */
const TEXTS =
  /(?:^|_)(?:code|id|label|landmark|mobile|name|phone|pk|sku)s?$|(?:Code|ID|Id|Line\d|Name|Number|PK|Phone|Product|Reference|Sku|Variant)s?$/;

const isNumber = (name: string, record: object): boolean =>
  name === 'value' ? 'currencyIso' in record : NUMBERS.test(name);

const isText = (name: string, record: object): boolean =>
  name === 'value' ? 'label' in record || 'nameLabel' in record : TEXTS.test(name) && !NUMBERS.test(name);

/**
 * Services may write numbers as texts, and texts of digits as numbers. Models convert both. This does the same for
 * what is read without a model: amounts become numbers, ids and the items of lists texts. Other names keep their
 * values. Changes the given response itself.
 */
export function unifyTypes<Answer>(response: Answer, listName = ''): Answer {
  if (typeof response !== 'object' || response === null) return response;
  const record = response as Record<string, unknown>;
  for (const [key, value] of Object.entries(record)) {
    // The items of a list go by its name, and so do counts like { 5: 12 }.
    const name = /^\d/.test(key) ? listName : key;
    if (typeof value === 'object') unifyTypes(value, name);
    else if (typeof value === 'string' && isNumber(name, record)) record[key] = numberOf(value) ?? value;
    else if (typeof value === 'number' && (Array.isArray(record) ? !NUMBERS.test(name) : isText(key, record)))
      record[key] = String(value);
  }
  return response;
}
