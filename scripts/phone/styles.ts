import {
  Align,
  Direction,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

/** Properties whose values are words, with their defaults. */
const WORDS: Record<string, [words: object, usual: string]> = {
  alignContent: [Align, 'flex-start'],
  alignItems: [Align, 'stretch'],
  alignSelf: [Align, 'auto'],
  direction: [Direction, 'inherit'],
  display: [Display, 'flex'],
  flexDirection: [FlexDirection, 'column'],
  flexWrap: [Wrap, 'nowrap'],
  justifyContent: [Justify, 'flex-start'],
  overflow: [Overflow, 'visible'],
  position: [PositionType, 'relative'],
};
const GAPS: Record<string, number> = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };
const NUMBERS = /^(?:flex(?:Grow|Shrink|Basis)?|aspectRatio|(?:min|max)?(?:width|height))$/i;
const EDGES = /^(margin|padding|border)?(Top|Bottom|Left|Right|Start|End|Horizontal|Vertical)?(?:Width)?$/i;

const capital = (name: string): string => name[0].toUpperCase() + name.slice(1);

/** Finds the layout engine's constant: SpaceBetween for "space-between". */
function readWord(words: object, value: string): unknown {
  const plain = value.replace('-', '').toLowerCase();
  return Object.entries(words).find(([name]) => name.toLowerCase() === plain)?.[1];
}

type Call = [method: string, ...values: unknown[]];

function callFor(name: string, value: unknown): Call | undefined {
  if (name in WORDS) {
    const [words, usual] = WORDS[name];
    return [
      name === 'position' ? 'setPositionType' : `set${capital(name)}`,
      readWord(words, String(value ?? usual)),
    ];
  }
  if (name in GAPS) return ['setGap', GAPS[name], value];
  if (NUMBERS.test(name)) return [`set${capital(name)}`, value];
  const [whole, kind = 'position', side = 'All'] = EDGES.exec(name) ?? [];
  // React Native turns "left" and "right" around in mirrored layouts.
  const edge = { Left: 'Start', Right: 'End' }[capital(side)] ?? capital(side);
  return whole ? [`set${capital(kind)}`, Edge[edge as keyof typeof Edge], value] : undefined;
}

/** Applies changes of a view's style to its node. */
export function restyle(
  node: Node,
  style: Record<string, unknown>,
  previousStyle: Record<string, unknown> = {},
): void {
  for (const name of new Set([...Object.keys(previousStyle), ...Object.keys(style)])) {
    if (style[name] === previousStyle[name]) continue;
    const value = style[name];
    // Some views use a property of this name for something else.
    const isStyle = typeof value === 'number' || typeof value === 'string';
    const [method, ...values] = callFor(name, isStyle ? value : undefined) ?? [];
    if (method) (node as unknown as Record<string, (...values: unknown[]) => void>)[method](...values);
  }
}
