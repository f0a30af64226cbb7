import { Direction, Errata, loadYoga, MeasureMode, type Node } from 'yoga-layout/load';
import { EDGES, SCREEN } from './Handset';
import type { Placed } from './modals';
import { restyle } from './styles';
import { isField, isModal, isScroller, isSheet, isText, type ViewNode } from './ViewNode';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Laid {
  node: Node;
  view?: ViewNode;
  parent?: Laid;
  parts: Laid[];
  /** Position in the window, without scrolling. */
  box: Box;
  /** Distance that its content has been scrolled. */
  scrolled: { x: number; y: number };
}

const yoga = await loadYoga();
const config = yoga.Config.create();
config.setErrata(Errata.All);

const OVER_ALL = { position: 'absolute', left: 0, top: 0 };
/** Distance of a sheet from the top of the screen: the status bar, and a strip of the page below. */
const SHEET_TOP = EDGES.ios.top + 10;
/** Native height of a text field. */
const FIELD = 24;

const lettersOf = ({ props, children }: ViewNode): string =>
  String(props.text ?? '') + children.map(lettersOf).join('');

/** Estimates a text's size from the average width of letters. */
function sizeOfText(view: ViewNode, fontScale: number, width: number, mode: number) {
  const { fontSize = 14, lineHeight = Number(fontSize) * 1.25, numberOfLines = 0 } = view.props;
  const { allowFontScaling = true, maxFontSizeMultiplier } = view.props;
  const scale = allowFontScaling ? Math.min(fontScale, Number(maxFontSizeMultiplier) || fontScale) : 1;
  const lines = lettersOf(view).split('\n');
  const widths = lines.map((line) => line.length * Number(fontSize) * scale * 0.5);
  const room = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
  const needed = widths.reduce((sum, each) => sum + Math.max(1, Math.ceil(each / room)), 0);
  const lineCount = Number(numberOfLines) > 0 ? Math.min(Number(numberOfLines), needed) : needed;
  const widest = Math.min(Math.max(...widths), room);
  return {
    width: mode === MeasureMode.Exactly ? width : widest,
    height: lineCount * Number(lineHeight) * scale,
  };
}

function styleOf(view: ViewNode): ViewNode['props'] {
  if (isModal(view)) return { ...view.props, ...OVER_ALL };
  return isSheet(view) ? { ...view.props, top: SHEET_TOP } : view.props;
}
const drawsItself = (view: ViewNode): boolean => isText(view) || isField(view);

const between = (low: number, value: number, high: number): number => Math.max(low, Math.min(high, value));

/** Computes the position of each view as a phone does. Only the widths of letters are estimates. */
export function startLayout(
  fontScale: number,
  isRTL: boolean,
  keyboardTop: () => number,
  onMove: (view: ViewNode, frame: Box) => void,
) {
  const byTag = new Map<number, Laid>();
  const modals = new Set<Laid>();
  const make = (view?: ViewNode, parent?: Laid): Laid => ({
    node: yoga.Node.createWithConfig(config),
    view,
    parent,
    parts: [],
    box: { x: 0, y: 0, width: 0, height: 0 },
    scrolled: { x: 0, y: 0 },
  });
  const root = make();
  function fillScreen({ node }: Laid): void {
    node.setWidth(SCREEN.width);
    node.setHeight(SCREEN.height);
  }

  function begin(view: ViewNode, parent: Laid): Laid {
    const laid = make(view, parent);
    restyle(laid.node, styleOf(view));
    if (isModal(view)) {
      fillScreen(laid);
      modals.add(laid);
    }
    if (drawsItself(view)) {
      laid.node.setMeasureFunc((width, mode) =>
        isText(view) ? sizeOfText(laid.view!, fontScale, width, mode) : { width, height: FIELD * fontScale },
      );
    } else fill(laid, view.children);
    byTag.set(view.tag, laid);
    return laid;
  }

  function renew(laid: Laid, view: ViewNode): void {
    const previousView = laid.view!;
    laid.view = view;
    if (view.props !== previousView.props) restyle(laid.node, styleOf(view), styleOf(previousView));
    if (drawsItself(view)) laid.node.markDirty();
    else fill(laid, view.children);
  }

  function drop(laid: Laid): void {
    for (const part of laid.parts) drop(part);
    byTag.delete(laid.view!.tag);
    modals.delete(laid);
    laid.node.free();
  }

  /** Updates the children of a view's node. */
  function fill(laid: Laid, views: ViewNode[]): void {
    const { node, parts: previousParts } = laid;
    const newParts = views.map((view) => {
      const part = byTag.get(view.tag);
      if (!part) return begin(view, laid);
      if (part.view !== view) renew(part, view);
      return part;
    });
    if (newParts.length === previousParts.length && newParts.every((part, at) => part === previousParts[at]))
      return;
    for (const part of previousParts) node.removeChild(part.node);
    for (const [at, part] of newParts.entries()) node.insertChild(part.node, at);
    for (const part of previousParts) if (!newParts.includes(part)) drop(part);
    laid.parts = newParts;
  }

  function place(laid: Laid, outer: Box): void {
    const { node, box, parts } = laid;
    const view = laid.view!;
    const frame = { x: node.getComputedLeft(), y: node.getComputedTop(), width: 0, height: 0 };
    const [x, y] = isModal(view) ? [0, 0] : [outer.x + frame.x, outer.y + frame.y];
    const hasMoved = x !== box.x || y !== box.y;
    if (!hasMoved && !node.hasNewLayout()) return;
    node.markLayoutSeen();
    frame.width = node.getComputedWidth();
    frame.height = node.getComputedHeight();
    laid.box = { ...frame, x, y };
    if (hasMoved || frame.width !== box.width || frame.height !== box.height) onMove(view, frame);
    for (const part of parts) place(part, laid.box);
  }

  /** The range in which a list scrolls. In mirrored layouts its content begins at the right and continues to the left. */
  function rangeOf({ view, box: { x, y, width, height }, parts }: Laid) {
    // On iOS, the refresh control comes before the content.
    const content = parts.at(-1)!.box;
    const end = view?.props.automaticallyAdjustKeyboardInsets
      ? Math.min(y + height, keyboardTop())
      : y + height;
    const high = { x: content.x + content.width - x - width, y: content.y + content.height - end };
    return { low: { x: Math.min(0, content.x - x), y: 0 }, high };
  }

  /** The lists around a view, the nearest first, each with the range in which it scrolls. */
  function scrollersOf(laid: Laid | undefined) {
    const scrollers = [];
    for (let one = laid?.parent; one && !(one.view && isModal(one.view)); one = one.parent) {
      if (one.view && one.parts.length > 0 && isScroller(one.view)) {
        scrollers.push({ laid: one, ...rangeOf(one) });
      }
    }
    return scrollers;
  }

  const groundOf = (laid?: Laid): number =>
    laid?.view ? (isModal(laid.view) ? laid.view.tag : groundOf(laid.parent)) : 0;

  /** The position on the screen. A text inside another text has none. */
  function boxOf({ tag }: ViewNode): Box {
    const laid = byTag.get(tag);
    const box = laid ? { ...laid.box } : { x: 0, y: 0, width: 0, height: 0 };
    for (const { laid: list } of scrollersOf(laid)) {
      box.x -= list.scrolled.x;
      box.y -= list.scrolled.y;
    }
    return box;
  }

  /** The position as scripts measure it: inside a sheet, from its top, although the keyboard tells its place on the screen. */
  function measuredBoxOf(view: ViewNode): Box {
    const box = boxOf(view);
    let laid = byTag.get(view.tag);
    while (laid?.view && !isModal(laid.view) && !isSheet(laid.view)) laid = laid.parent;
    return laid?.view && isSheet(laid.view) ? { ...box, y: box.y - laid.box.y } : box;
  }

  return {
    /** Fits the modals to a screen of another size. */
    resize: (): void => modals.forEach(fillScreen),
    modals: (): Placed[] => [...modals].map((laid) => [laid.view!, groundOf(laid.parent)]),
    draw(views: ViewNode[]): void {
      fill(root, views);
      root.node.calculateLayout(SCREEN.width, SCREEN.height, isRTL ? Direction.RTL : Direction.LTR);
      for (const part of root.parts) place(part, root.box);
    },
    boxOf,
    measuredBoxOf,
    parentOf: ({ tag }: ViewNode): ViewNode | undefined => byTag.get(tag)?.parent?.view,
    partsOf: ({ tag }: ViewNode): ViewNode[] => (byTag.get(tag)?.parts ?? []).map(({ view }) => view!),
    has: ({ tag }: ViewNode): boolean => byTag.has(tag),
    frameOf({ tag }: ViewNode): Box {
      const { box, parent } = byTag.get(tag) ?? root;
      const { x, y } = parent?.box ?? { x: 0, y: 0 };
      return { ...box, x: box.x - x, y: box.y - y };
    },
    /** The range in which scrolling can move a view's centre. */
    reachOf(view: ViewNode, axis: 'x' | 'y', size: 'width' | 'height'): [first: number, last: number] {
      const box = boxOf(view);
      const middle = box[axis] + box[size] / 2;
      const lists = scrollersOf(byTag.get(view.tag));
      const back = lists.reduce(
        (sum, { laid, high }) => sum + Math.max(0, high[axis] - laid.scrolled[axis]),
        0,
      );
      const on = lists.reduce((sum, { laid, low }) => sum + laid.scrolled[axis] - low[axis], 0);
      return [middle - back, middle + on];
    },
    /** Scrolls a view to the centre of its lists, or as near as possible. Returns the scrolled lists. */
    reveal(view: ViewNode): ViewNode[] {
      return scrollersOf(byTag.get(view.tag)).flatMap(({ laid, low, high }) => {
        const before = { ...laid.scrolled };
        const [box, list] = [boxOf(view), boxOf(laid.view!)];
        for (const [axis, size] of [
          ['x', 'width'],
          ['y', 'height'],
        ] as const) {
          const away = box[axis] + box[size] / 2 - list[axis] - list[size] / 2;
          laid.scrolled[axis] = between(low[axis], before[axis] + away, Math.max(low[axis], high[axis]));
        }
        const hasMoved = before.x !== laid.scrolled.x || before.y !== laid.scrolled.y;
        return hasMoved ? [laid.view!] : [];
      });
    },
    scrollOn({ tag }: ViewNode, by: number): void {
      const { box, parts, scrolled } = byTag.get(tag)!;
      const end = (parts.at(-1)?.box.height ?? 0) - box.height;
      scrolled.y = between(0, scrolled.y + by, Math.max(0, end));
    },
    scrollTo({ tag }: ViewNode, y: number): void {
      const laid = byTag.get(tag)!;
      laid.scrolled.y = between(0, y, Math.max(0, rangeOf(laid).high.y));
    },
    /** Scrolls a row to its end. */
    scrollToEnd({ tag }: ViewNode): void {
      const laid = byTag.get(tag)!;
      const { low, high } = rangeOf(laid);
      laid.scrolled.x = low.x || high.x;
    },
    /** A list's scroll data. The position counts from the content's left edge. */
    scrollOf({ tag }: ViewNode) {
      const laid = byTag.get(tag)!;
      const { box, parts, scrolled } = laid;
      const { low } = rangeOf(laid);
      return {
        contentOffset: { x: scrolled.x - low.x, y: scrolled.y },
        contentSize: parts.at(-1)!.box,
        layoutMeasurement: box,
      };
    },
  };
}
