import { type Drawing, isText, type ViewNode } from './views';

/** A view by its test ID or its text. */
export type Wanted = string | RegExp;

export interface SeenView extends ViewNode {
  /** The views around it, outermost first. */
  path: ViewNode[];
}

const isScreen = ({ name }: ViewNode): boolean => name === 'RNSScreen';
const textOf = ({ props, children }: ViewNode): string =>
  String(props.text ?? '') + children.map(textOf).join('');

function matches(wanted: Wanted, text: unknown): boolean {
  if (typeof text !== 'string') return false;
  return typeof wanted === 'string' ? wanted === text : wanted.test(text);
}

/** What is drawn and lies under no other screen. */
function collect(nodes: ViewNode[], path: ViewNode[], found: SeenView[]): SeenView[] {
  const top = path.at(-1)?.name === 'RNSScreenStack' ? nodes.findLast(isScreen) : undefined;
  for (const node of nodes) {
    const isCovered = top && isScreen(node) && node !== top;
    if (isCovered || node.props.display === 'none' || node.props.activityState === 0) continue;
    found.push({ ...node, path });
    collect(node.children, [...path, node], found);
  }
  return found;
}

/** What the phone's owner sees, and does with a finger and a keyboard. */
export function screenOf(
  drawing: Drawing,
  after: (run: () => void, wait: number) => void,
  now: () => number,
) {
  const seen = (): SeenView[] => collect(drawing.roots(), [], []);

  const find = (wanted: Wanted): SeenView | undefined => {
    const found = seen().find(({ props }) => matches(wanted, props.testID) || matches(wanted, props.text));
    if (found?.name !== 'RCTRawText') return found;
    return { ...found.path.at(-1)!, path: found.path.slice(0, -1) };
  };

  return {
    seen,
    has: (wanted: Wanted): boolean => find(wanted) !== undefined,
    texts: (): string[] =>
      seen()
        .filter((node) => isText(node) && !node.path.some(isText))
        .map(textOf),
    /** False when it isn't there. */
    press(wanted: Wanted): boolean {
      const found = find(wanted);
      if (!found) return false;
      // A finger goes through what takes no touches.
      const way = [...found.path, found];
      const through = way.findIndex(({ props }) => props.pointerEvents === 'none');
      const node = through < 0 ? found : way[through - 1];
      const touch = {
        identifier: 0,
        target: node.tag,
        pageX: 10,
        pageY: drawing.boxOf(node).y,
        timestamp: now(),
      };
      const tell = (event: string, touches: object[]) =>
        drawing.dispatch(node, event, { ...touch, touches, changedTouches: [touch] });
      tell('topTouchStart', [touch]);
      after(() => tell('topTouchEnd', []), 20);
      return true;
    },
    fill(wanted: Wanted, text: string): boolean {
      const node = find(wanted);
      if (node) drawing.dispatch(node, 'topChange', { eventCount: 1, text });
      return node !== undefined;
    },
  };
}

export type Screen = ReturnType<typeof screenOf>;
