export interface ViewNode {
  tag: number;
  /** Name of the native view. */
  name: string;
  props: Record<string, unknown>;
  /** The scripts' reference to the view. */
  handle: unknown;
  children: ViewNode[];
}

/** A visible view. */
export interface SeenView extends ViewNode {
  /** The views around it, outermost first. */
  path: ViewNode[];
}

export const isText = ({ name }: ViewNode): boolean => name === 'RCTText' || name === 'RCTVirtualText';
/** The view's React props. Its native props don't contain the handlers. */
export const reactPropsOf = ({ handle }: ViewNode): Record<string, unknown> =>
  (handle as { memoizedProps?: Record<string, unknown> } | undefined)?.memoizedProps ?? {};

export const canBePressed = (view: ViewNode): boolean =>
  isField(view) || (reactPropsOf(view).onClick !== undefined && reactPropsOf(view).accessible !== false);

/** Properties for which React Native creates a container's view. Without them it draws only what is inside. */
const SHOWN =
  /^(?:accessible|accessibilityElementsHidden|backgroundColor|border\w*Width|boxShadow|elevation|experimental_backgroundImage|focusable|nativeID|on(?:Click|Pointer|Touch|Responder|StartShould|MoveShould)\w*|shadowColor|testID|transform|zIndex)$/;

/** Whether the phone has a view of its own for this one. */
export const isCreated = (view: ViewNode): boolean => {
  const { collapsable, importantForAccessibility = 'auto', overflow = 'visible', opacity = 1 } = view.props;
  return (
    view.name !== 'RCTView' ||
    collapsable === false ||
    importantForAccessibility !== 'auto' ||
    overflow !== 'visible' ||
    opacity !== 1 ||
    Object.entries({ ...reactPropsOf(view), ...view.props }).some(
      ([name, value]) => SHOWN.test(name) && value,
    )
  );
};

/** Whether the view covers the window, wherever it is in the tree. */
export const isModal = ({ name }: ViewNode): boolean => name.includes('ModalHostView');
export const isScroller = ({ name }: ViewNode): boolean => name.endsWith('ScrollView');
/** Whether an iPhone shows the screen as a sheet, which begins below the top of the window. */
export const isSheet = ({ name }: ViewNode): boolean => name === 'RNSModalScreen';
export const isScreen = (view: ViewNode): boolean => view.name === 'RNSScreen' || isSheet(view);
export const isField = ({ name }: ViewNode): boolean => name.includes('TextInput');

/** Modals cover everything else, and each other. */
export const modalsAround = ({ path }: SeenView): number => path.filter(isModal).length;

const layerOf = ({ props }: ViewNode): number => Number(props.zIndex ?? 0);

function collect(nodes: ViewNode[], path: ViewNode[], views: SeenView[]): SeenView[] {
  const top = path.at(-1)?.name === 'RNSScreenStack' ? nodes.findLast(isScreen) : undefined;
  for (const node of nodes.toSorted((one, other) => layerOf(one) - layerOf(other))) {
    const isCovered = top && isScreen(node) && node !== top;
    if (isCovered || node.props.display === 'none' || node.props.activityState === 0) continue;
    views.push({ ...node, path });
    collect(node.children, [...path, node], views);
  }
  return views;
}

/** Visible views, in drawing order. */
export const visibleIn = (tree: ViewNode[]): SeenView[] =>
  collect(tree, [], []).toSorted((one, other) => modalsAround(one) - modalsAround(other));
