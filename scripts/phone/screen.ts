import { EDGES, SCREEN } from './Handset';
import {
  canBePressed,
  isField,
  isModal,
  isScreen,
  isScroller,
  isText,
  modalsAround,
  reactPropsOf,
  type SeenView,
  type ViewNode,
  visibleIn,
} from './ViewNode';
import type { Drawing } from './views';

/** A view by its test ID or its text. */
export type Target = string | RegExp;

export const textOf = ({ props, children }: ViewNode): string =>
  String(props.text ?? '') + children.map(textOf).join('');

function matches(target: Target, text: unknown): boolean {
  if (typeof text !== 'string') return false;
  return typeof target === 'string' ? target === text : target.test(text);
}

/** The page or modal that a view is on. */
const pageOf = ({ path }: SeenView) => path.findLast((view) => isScreen(view) || isModal(view))?.tag;

/** A button that may wait behind the keyboard, because it leaves the page whose field is typed in. */
const LEAVING = 'btnContinueShopping';

/** Pixels by which a line is higher than its letters. */
const TOLERANCE = 5;

/** Whether the view receives touches. Containers without a look don't exist natively, so they don't. */
const takesTouches = (view: SeenView): boolean => {
  const { backgroundColor, testID, pointerEvents } = view.props;
  if (pointerEvents === 'box-none') return false;
  if ([view, ...view.path].some(({ props }) => props.pointerEvents === 'none')) return false;
  return (
    Boolean(backgroundColor ?? testID) ||
    reactPropsOf(view).onClick !== undefined ||
    /Image|Input/.test(view.name)
  );
};

/** The screen as a user sees it, with functions to press and type. */
export function screenOf(drawing: Drawing, now: () => number, os: 'android' | 'ios') {
  const { top, bottom } = EDGES[os];
  const visibleViews = (): SeenView[] =>
    visibleIn(drawing.roots()).filter(({ tag }) => !drawing.endedPages.has(tag));

  const find = (target: Target): SeenView | undefined => {
    const matching = visibleViews().filter(
      ({ props }) => matches(target, props.testID) || matches(target, props.text),
    );
    // Prefers views in modals to those behind them.
    const front = Math.max(...matching.map(modalsAround));
    const view = matching.find((view) => modalsAround(view) === front);
    if (view?.name !== 'RCTRawText') return view;
    return { ...view.path.at(-1)!, path: view.path.slice(0, -1) };
  };

  const nameOf = (view: SeenView): string =>
    String(view.props.testID ?? view.path.findLast(({ props }) => props.testID)?.props.testID ?? view.name);

  /** The reason why a finger can't reach a view, however the page is scrolled. */
  function edgeOver(view: ViewNode): string | undefined {
    const [highest, lowest] = drawing.reachOf(view, 'y', 'height');
    const [left, right] = drawing.reachOf(view, 'x', 'width');
    if (lowest < top) return 'lies under the status bar';
    if (highest > SCREEN.height - bottom) return 'lies under the phone’s own buttons';
    if (drawing.boxOf(view).width > SCREEN.width) return 'is wider than the screen';
    return right < 0 || left > SCREEN.width ? 'lies beside the screen' : undefined;
  }

  /** Text fields of the page, or of the modal that covers it. */
  function fields(): SeenView[] {
    const views = visibleViews();
    const front = Math.max(...views.map(modalsAround));
    return views.filter((view) => isField(view) && modalsAround(view) === front);
  }

  const isBehindKeyboard = (view: ViewNode): boolean =>
    drawing.keyboard.isOpen() && drawing.reachOf(view, 'y', 'height')[0] > drawing.keyboard.top();

  /** Buttons of the page with the field that is typed in. */
  function buttonsBesideField(): SeenView[] {
    const views = visibleViews();
    const field = views.find(drawing.keyboard.isFor);
    if (!field) return [];
    const page = pageOf(field);
    return views.filter(
      (view) => canBePressed(view) && pageOf(view) === page && view.props.testID !== LEAVING,
    );
  }

  /** An iPhone scrolls to the field that is typed in only in lists that make room for the keyboard themselves. */
  function isLeftHidden(field: SeenView): boolean {
    const list = field.path.findLast(isScroller);
    if (os !== 'ios' || !list || list.props.automaticallyAdjustKeyboardInsets) return false;
    const [inner, outer] = [drawing.boxOf(field), drawing.boxOf(list)];
    return (
      drawing.keyboard.isFor(field) &&
      inner.y + inner.height > Math.min(outer.y + outer.height, drawing.keyboard.top()) + TOLERANCE
    );
  }

  function isCutOff(view: SeenView): boolean {
    const within = view.path.findLastIndex(
      (parent) => isModal(parent) || isScreen(parent) || isScroller(parent),
    );
    const frame = view.path
      .slice(within + 1)
      .findLast(({ props }) => props.overflow === 'hidden' || props.backgroundColor || props.borderWidth);
    if (!frame || view.path.some(isText) || view.path.some(({ props }) => props.opacity === 0)) return false;
    const [text, outer] = [drawing.boxOf(view), drawing.boxOf(frame)];
    // The padding of a link may be cut off.
    const edge = TOLERANCE + Number(view.props.paddingVertical ?? 0);
    const [start, end] = [text.y + edge, text.y + text.height - edge];
    const bottom = outer.y + outer.height;
    // Texts that take turns wait outside.
    const isSeen = start < bottom && end > outer.y;
    return isSeen && (start < outer.y || end > bottom);
  }

  const isLong = (view: ViewNode): boolean =>
    view.name === 'RCTScrollView' &&
    view.children.some((content) => drawing.boxOf(content).height > drawing.boxOf(view).height + TOLERANCE);

  /** Android scrolls the outer one of two lists, unless the inner one says that it is inside. */
  const isStuck = (list: SeenView): boolean =>
    os === 'android' &&
    isLong(list) &&
    !list.props.nestedScrollEnabled &&
    list.path.slice(list.path.findLastIndex(isModal) + 1).some(isLong);

  /** The pages, each inside the one before. */
  const pages = (): SeenView[] =>
    visibleViews().filter((view) => isScreen(view) && view.path.at(-1)?.name === 'RNSScreenStack');

  /** The page that an iPhone closes when the shopper swipes back: the innermost that allows it and lies on another one. */
  const swipedPage = (): SeenView | undefined =>
    pages().findLast(
      ({ tag, props, path }) =>
        props.gestureEnabled !== false && path.at(-1)!.children.find(isScreen)!.tag !== tag,
    );

  /** The view that covers the centre of another one, if any. */
  function coverOf(view: SeenView): SeenView | undefined {
    const { x, y, width, height } = drawing.boxOf(view);
    const [middle, line] = [x + width / 2, y + height / 2];
    const contains = (other: ViewNode) => {
      const box = drawing.boxOf(other);
      return middle > box.x && middle < box.x + box.width && line > box.y && line < box.y + box.height;
    };
    const isHit = (other: SeenView): boolean => {
      const parents = other.path.slice(other.path.findLastIndex(isModal) + 1);
      const isCutOff = parents.some((list) => list.props.overflow === 'scroll' && !contains(list));
      return takesTouches(other) && contains(other) && !isCutOff;
    };
    const hit = visibleViews().findLast(isHit);
    const isOwn =
      !hit ||
      [...hit.path, hit].some(({ tag }) => tag === view.tag) ||
      view.path.some(({ tag }) => tag === hit.tag);
    return isOwn ? undefined : hit;
  }

  /** The reason why the last press failed. */
  let hindrance = '';

  return {
    visibleViews,
    has: (target: Target): boolean => find(target) !== undefined,
    texts: (): string[] =>
      visibleViews()
        .filter((node) => isText(node) && !node.path.some(isText))
        .map(textOf),
    /** Buttons that the phone's own bars cover. */
    covered: (): string[] =>
      visibleViews()
        .filter((view) => canBePressed(view) && drawing.boxOf(view).height > 0 && edgeOver(view))
        .map((view) => `${nameOf(view)} ${edgeOver(view)}`),
    fields,
    /** Notices, fields and buttons that the keyboard covers, however the page is scrolled. */
    behindKeyboard: (): string[] =>
      [
        ...buttonsBesideField(),
        ...fields(),
        ...visibleViews().filter(({ props }) => props.testID === 'toast'),
      ]
        .filter((view) => isBehindKeyboard(view) || isLeftHidden(view))
        .map((view) => `${nameOf(view)} lies behind the keyboard`),
    /** Texts that are higher than the visible frame around them. */
    cutOff: (): string[] =>
      visibleViews()
        .filter((view) => isText(view) && textOf(view) !== '')
        .filter(isCutOff)
        .map((view) => `"${textOf(view)}" is cut off`),
    /** Lists that can't be scrolled. */
    stuck: (): string[] =>
      visibleViews()
        .filter(isStuck)
        .map((list) => `A list that stays while the page scrolls: "${textOf(list).slice(0, 40)}"`),
    /** Whether a swipe back closes pages around one that doesn't allow it. */
    isSwipedThrough: (): boolean =>
      pages().at(-1)?.props.gestureEnabled === false && swipedPage() !== undefined,
    swipeBack(): void {
      const page = swipedPage();
      if (page) drawing.dispatch(page, 'topDismissed', { dismissCount: 1 });
    },
    why: () => hindrance,
    /** Scrolls the page down by half a screen. */
    scrollOn(): void {
      const lists = visibleViews().filter(({ name }) => name === 'RCTScrollView');
      const [page] = lists.toSorted((one, other) => drawing.boxOf(other).height - drawing.boxOf(one).height);
      if (page) drawing.scrollOn(page, SCREEN.height / 2);
    },
    /** Scrolls to the last picture of a row with a bar below. Returns how far that moves the bar to the right. */
    showLastPicture(): number | undefined {
      const row = visibleViews().find((view) => isScroller(view) && drawing.shiftBy(view) !== undefined);
      if (!row) return undefined;
      const before = drawing.shiftBy(row)!;
      drawing.scrollToEnd(row);
      return drawing.shiftBy(row)! - before;
    },
    /** Returns false when it doesn't exist or is covered. */
    press(target: Target): boolean {
      const view = find(target);
      hindrance = '';
      if (!view) return false;
      // Touches on a view with pointerEvents "none" go to its parent.
      const way = [...view.path, view];
      const through = way.findIndex(({ props }) => props.pointerEvents === 'none');
      const node = through < 0 ? view : way[through - 1];
      // A link inside a text has no position, so that of the text is used.
      const place = way.findLastIndex((view) => drawing.boxOf(view).height > 0);
      if (place < 0) return false;
      // A finger closes the keyboard to reach a button behind it.
      if (!isField(view) && isBehindKeyboard(way[place])) drawing.keyboard.blur();
      drawing.reveal(way[place]);
      const cover = coverOf({ ...way[place], path: way.slice(0, place) });
      hindrance = edgeOver(way[place]) ?? (cover ? `lies under ${nameOf(cover)}` : '');
      if (hindrance) return false;
      const { x, y, width, height } = drawing.boxOf(way[place]);
      const touch = {
        identifier: 0,
        target: node.tag,
        pageX: x + width / 2,
        pageY: y + height / 2,
        timestamp: now(),
      };
      const tell = (event: string, touches: object[]) =>
        drawing.dispatch(node, event, { ...touch, touches, changedTouches: [touch] });
      // Both events together, so that nothing renders between them.
      tell('topTouchStart', [touch]);
      tell('topTouchEnd', []);
      return true;
    },
    /** Lets a native view send an event. Returns false when there is no such view. */
    signal(name: RegExp, event: string, facts: object): boolean {
      const view = visibleViews().findLast((view) => name.test(view.name));
      if (view) drawing.dispatch(view, event, facts);
      return view !== undefined;
    },
    fill(target: Target, text: string): boolean {
      const node = find(target);
      if (node) drawing.dispatch(node, 'topChange', { eventCount: 1, text });
      return node !== undefined;
    },
  };
}
