/** One name in a list of fields: "entries[] Line", "plans?[] { code, months|number }", "[sku] Message", "Address". */
export interface Field {
  /** Empty for the fields of a record that stand among the others. In "[sku]" brackets, any key. */
  name: string;
  /** We have chosen this name ourselves. */
  isOurs: boolean;
  isList: boolean;
  /** Another name for the field before it. */
  isOther: boolean;
  /** Records whose fields it has. */
  records: string[];
  /** Further fields of its own. */
  fields: Field[];
}

const TOKEN = /\[\]|\[?[\w$.-]+\*?\]?|[?{}|,]/g;

/** Reads a text in the form that `Contract` describes. */
export function readFields(text: string, records: ReadonlySet<string>): Field[] {
  const tokens = text.replace(/^\[\]/, '').match(TOKEN) ?? [];
  const readList = (): Field[] => {
    const fields: Field[] = [];
    let field: Field | undefined;
    let isOther = false;
    for (let token = tokens.shift(); token && token !== '}'; token = tokens.shift()) {
      if (token === ',' || token === '|') {
        field = undefined;
        isOther = token === '|';
      } else if (token === '?' && field) field.isOurs = true;
      else if (token === '[]' && field) field.isList = true;
      else if (token === '{' && field) field.fields = readList();
      else if (field && records.has(token)) field.records.push(token);
      else {
        const isAlone = records.has(token);
        field = {
          name: isAlone ? '' : token,
          isOurs: false,
          isList: false,
          isOther,
          records: isAlone ? [token] : [],
          fields: [],
        };
        fields.push(field);
      }
    }
    return fields;
  };
  return readList();
}
