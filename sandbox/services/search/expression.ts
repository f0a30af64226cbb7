/**
 * Filter expressions of the discovery API:
 *
 *   "color":("Red" OR "Blue") OR "size":"M"      sale_price:[10 TO 50]
 */
import { BadFilter, type Condition } from './conditions';

/**
 * Takes the field's name first, then a value, or both ends of a range. It runs while the
 * expression is read, so an unknown field fails before any entry is tested.
 */
type Field = (name: string) => (value: string, to?: string) => Condition;

/**
 * Tries quoted text, a range, a sign and a bare word, in that order. The sticky flag makes each
 * match start exactly where the last ended, so nothing is skipped unnoticed.
 */
const TOKEN = /\s*(?:"([^"]*)"|\[\s*(\S+)\s+TO\s+(\S+)\s*\]|([():])|([^\s():"[\]]+))/y;

interface Token {
  sign?: string;
  text?: string;
  range?: [from: string, to: string];
}

function tokensOf(expression: string): Token[] {
  const tokens: Token[] = [];
  // The pattern is shared and keeps its position from the previous expression, so it has to start
  // over.
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < expression.trimEnd().length) {
    const at = TOKEN.lastIndex;
    const match = TOKEN.exec(expression);
    if (!match) throw new BadFilter(`Cannot read the filter at "${expression.slice(at)}"`);
    const [, quoted, from, to, sign, word] = match;
    // Only bare words can join: a quoted "OR" becomes text. Quoted text may also be empty.
    if (from !== undefined) tokens.push({ range: [from, to] });
    else if (word === 'OR' || word === 'AND') tokens.push({ sign: word });
    else if (sign) tokens.push({ sign });
    else tokens.push({ text: quoted ?? word });
  }
  return tokens;
}

const either =
  (one: Condition, other: Condition): Condition =>
  (entry) =>
    one(entry) || other(entry);
const both =
  (one: Condition, other: Condition): Condition =>
  (entry) =>
    one(entry) && other(entry);

/**
 * Reads the tokens by recursive descent. The functions inside share the position `at`, and each
 * leaves it behind what it has read.
 */
export function readExpression(expression: string, field: Field): Condition {
  const tokens = tokensOf(expression);
  let at = 0;
  const isNext = (sign: string) => tokens[at]?.sign === sign;
  const take = (sign: string) => {
    if (!isNext(sign)) throw new BadFilter(`"${sign}" expected in ${expression}`);
    at += 1;
  };

  // Joins from left to right, with no precedence between the words: A OR B AND C means (A OR B)
  // AND C. Brackets group otherwise.
  const readJoined = (read: () => Condition): Condition => {
    let condition = read();
    while (isNext('OR') || isNext('AND')) {
      const join = isNext('OR') ? either : both;
      at += 1;
      condition = join(condition, read());
    }
    return condition;
  };

  const readValue = (name: string): Condition => {
    // The name applies to everything in the brackets, so color:(Red OR Blue) asks the field twice.
    if (isNext('(')) {
      take('(');
      const condition = readJoined(() => readValue(name));
      take(')');
      return condition;
    }
    const { text, range } = tokens[at] ?? {};
    at += 1;
    if (range) return field(name)(...range);
    if (text === undefined) throw new BadFilter(`${name} has no value`);
    return field(name)(text);
  };

  // Looks ahead to tell another value from another field. After color:"Red", the words OR "Blue"
  // continue the colour, but OR "size": starts a new comparison because a colon follows.
  const isValueNext = () =>
    isNext('OR') && tokens[at + 1]?.text !== undefined && tokens[at + 2]?.sign !== ':';

  const readComparison = (): Condition => {
    if (isNext('(')) {
      take('(');
      const condition = readJoined(readComparison);
      take(')');
      return condition;
    }
    // A name may consist of several words.
    const words: string[] = [];
    // Collects the words up to the colon, so Percentage discount:[10 TO 20] names the field
    // "Percentage discount".
    for (; tokens[at]?.text !== undefined; at += 1) words.push(tokens[at].text ?? '');
    if (words.length === 0) throw new BadFilter(`A field's name is missing in ${expression}`);
    const name = words.join(' ');
    take(':');
    let condition = readValue(name);
    while (isValueNext()) {
      take('OR');
      condition = either(condition, readValue(name));
    }
    return condition;
  };

  const condition = readJoined(readComparison);
  // A complete expression may be followed by nothing, so a stray closing bracket fails here
  // instead of being ignored.
  if (at < tokens.length) throw new BadFilter(`Too much in ${expression}`);
  return condition;
}
