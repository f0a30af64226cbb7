import { FONT_SCALES, type Handset, SCREEN, safeAreaOf } from './Handset';
import { startKeyboard } from './keyboard';
import { type Box, startLayout } from './layout';
import { startModals } from './modals';
import type { Animations } from './modules/animations';
import { type ViewNode, visibleIn } from './ViewNode';

type Dispatch = (handle: unknown, event: string, facts: object) => void;
type Answer = (...values: number[]) => void;

/** `Node.DOCUMENT_POSITION_CONTAINED_BY` of browsers. */
const CONTAINED_BY = 16;

const clone = (node: ViewNode, props: object | null = {}, children = node.children): ViewNode => ({
  ...node,
  props: { ...node.props, ...props },
  children: [...children],
});

/** The native side of React Native's renderer. */
export function startDrawing(
  after: (run: () => void, wait: number) => void,
  onFault: (fault: string) => void,
  os: 'android' | 'ios',
  isRTL: boolean,
  animations: Animations,
  emit: Handset['emit'],
) {
  let dispatch: Dispatch = () => {};
  let tree: ViewNode[] = [];

  const tell = (node: ViewNode, event: string, facts: object = {}) =>
    after(() => dispatch(node.handle, event, { target: node.tag, ...facts }), 0);

  /** Web pages whose process has ended. They are blank. */
  const endedPages = new Set<number>();
  const webPages = (nodes: ViewNode[]): ViewNode[] =>
    nodes.flatMap((node) => (node.name === 'RNCWebView' ? [node] : webPages(node.children)));

  /** A map that the app has moved comes to rest. */
  const restMap = (map: ViewNode, region: unknown) =>
    tell(map, 'topRegionChangeComplete', { region, isGesture: false });

  const lookAtModals = startModals(after, (modal) => tell(modal, 'topDismiss'), onFault);
  const keyboard = startKeyboard(os, tell, (...event) => after(() => emit(...event), 0));
  /** Fields that the phone has focused by itself. */
  const focused = new Set<number>();
  const layout = startLayout(FONT_SCALES[os], isRTL, keyboard.top, (node, frame) => {
    if (node.props.onLayout) tell(node, 'topLayout', { layout: frame });
    if (node.props.autoFocus && !focused.has(node.tag)) {
      focused.add(node.tag);
      keyboard.focus(node);
    }
    if (node.name === 'RNCSafeAreaProvider') tell(node, 'topInsetsChange', safeAreaOf(os));
    if (node.name.endsWith('MapView')) {
      tell(node, 'topMapReady');
      restMap(node, node.props.initialRegion);
    }
  });
  const sidesOf = ({ x, y, width, height }: Box): number[] => [x, y, width, height];

  function tellScroll(list: ViewNode): void {
    const scroll = layout.scrollOf(list);
    const { contentOffset, contentSize, layoutMeasurement } = scroll;
    const furthest = contentSize.width - layoutMeasurement.width;
    // An iPhone turns its mirrored list's position around for the scripts, but not for animations outside them.
    const x = os === 'ios' && isRTL ? furthest - contentOffset.x : contentOffset.x;
    animations.follow(list.tag, { ...contentOffset, x });
    tell(list, 'topScroll', { ...scroll, zoomScale: 1 });
  }

  const measuring = {
    measure(node: ViewNode, answer: Answer) {
      const { x, y } = layout.measuredBoxOf(node);
      answer(...sidesOf(layout.frameOf(node)), x, y);
    },
    measureInWindow: (node: ViewNode, answer: Answer) => answer(...sidesOf(layout.measuredBoxOf(node))),
    measureLayout(node: ViewNode, other: ViewNode, _fail: () => void, answer: Answer) {
      const [inner, outer] = [layout.measuredBoxOf(node), layout.measuredBoxOf(other)];
      answer(inner.x - outer.x, inner.y - outer.y, inner.width, inner.height);
    },
    getBoundingClientRect: (node: ViewNode) => sidesOf(layout.measuredBoxOf(node)),
    setNativeProps() {},
  };

  /** The global `nativeFabricUIManager` of the scripts. */
  const manager = {
    ...measuring,
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler;
    },
    createNode: (tag: number, name: string, _root: number, props: ViewNode['props'], handle: unknown) => ({
      tag,
      name,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNode: (node: ViewNode) => clone(node),
    cloneNodeWithNewProps: (node: ViewNode, props: object) => clone(node, props),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => clone(node, {}, children),
    cloneNodeWithNewChildrenAndProps: (
      node: ViewNode,
      ...facts: [props: object] | [children: ViewNode[], props: object]
    ) => clone(node, facts.at(-1), facts.length > 1 ? (facts[0] as ViewNode[]) : []),
    createChildSet: (): ViewNode[] => [],
    appendChild: (parent: ViewNode, child: ViewNode) => void parent.children.push(child),
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot: (_root: number, set: ViewNode[]) => {
      tree = set;
      layout.draw(tree);
      if (os === 'ios') lookAtModals(layout.modals());
      if (keyboard.isOpen()) keyboard.follow(visibleIn(tree));
    },
    configureNextLayoutAnimation: (_config: object, onEnd: () => void) => after(onEnd, 20),
    dispatchCommand: (node: ViewNode, command: string, facts: unknown[]) => {
      if (command === 'animateToRegion') restMap(node, JSON.parse(String(facts[0])));
      if (command === 'scrollTo') {
        layout.scrollTo(node, Number(facts[1]));
        tellScroll(node);
      }
      if (command === 'focus') keyboard.focus(node);
      if (command === 'blur') keyboard.blur();
      // On Android, reloading doesn't help.
      if (command === 'reload' && os === 'ios') endedPages.delete(node.tag);
    },
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    manager,
    keyboard,
    /** The module with which scripts measure views. */
    dom: {
      ...measuring,
      linkRootNode: (tag: number) => ({ tag }),
      isConnected: layout.has,
      getParentNode: (node: ViewNode) => layout.parentOf(node)?.handle,
      /** Only says whether the other view is inside the first one. */
      compareDocumentPosition(node: ViewNode, other: ViewNode): number {
        for (let one = layout.parentOf(other); one; one = layout.parentOf(one))
          if (one.tag === node.tag) return CONTAINED_BY;
        return 0;
      },
      getChildNodes: (node: ViewNode) => layout.partsOf(node).map(({ handle }) => handle),
    },
    boxOf: layout.boxOf,
    reachOf: layout.reachOf,
    /** Scrolls to a view as a finger does. */
    reveal: (view: ViewNode): void => layout.reveal(view).forEach(tellScroll),
    scrollOn(list: ViewNode, by: number): void {
      layout.scrollOn(list, by);
      tellScroll(list);
    },
    shiftBy: (list: ViewNode) => animations.shiftBy(list.tag),
    scrollToEnd(row: ViewNode): void {
      layout.scrollToEnd(row);
      tellScroll(row);
    },
    roots: () => tree,
    /** Gives the window another size. */
    resize(size: Pick<Box, 'width' | 'height'>): void {
      Object.assign(SCREEN, size);
      layout.resize();
      layout.draw(tree);
    },
    endedPages,
    endPages(): void {
      for (const page of webPages(tree)) {
        endedPages.add(page.tag);
        tell(page, os === 'ios' ? 'topContentProcessDidTerminate' : 'topRenderProcessGone');
      }
    },
    dispatch: (node: ViewNode, event: string, facts: object) =>
      dispatch(node.handle, event, { target: node.tag, ...facts }),
  };
}

export type Drawing = ReturnType<typeof startDrawing>;
