import type { Handset } from '../Handset';
import type { NativeModule } from '../nativeModules';

interface AnimatedNode {
  value?: number;
  inputRange?: number[];
  outputRange?: number[];
  transforms?: { property: string; nodeTag?: number }[];
  style?: { transform?: number };
  props?: { style?: number };
}

/** A part of an event, such as ["contentOffset", "x"], and the node that it sets. */
interface Mapping {
  nativeEventPath: ['contentOffset', 'x' | 'y'];
  animatedValueTag: number;
}

/** Animations outside the scripts. Started ones end at once; views that follow a list's position are moved with it. */
export function startAnimations({ after }: Pick<Handset, 'after'>) {
  const nodes = new Map<number, AnimatedNode>();
  const parents = new Map<number, number>();
  /** Nodes that a view is drawn with. */
  const drawn = new Set<number>();
  /** Nodes whose value is a list's position. */
  const followers = new Map<number, { axis: 'x' | 'y'; node: number }>();

  /** The value that drives a node, and the node's own value, which stays within its range. */
  function read(tag: number): [driver: number, value: number] {
    const { value = 0, inputRange, outputRange } = nodes.get(tag) ?? {};
    if (!inputRange || !outputRange) return [tag, value];
    const [driver, input] = read(parents.get(tag)!);
    const [low, high] = [inputRange[0], inputRange.at(-1)!];
    const part = Math.max(0, Math.min(1, (input - low) / (high - low)));
    return [driver, outputRange[0] + part * (outputRange.at(-1)! - outputRange[0])];
  }

  const module: NativeModule = {
    methods: {
      createAnimatedNode: (tag: number, node: AnimatedNode) => void nodes.set(tag, { ...node }),
      dropAnimatedNode: (tag: number) => void nodes.delete(tag),
      connectAnimatedNodes: (parent: number, child: number) => void parents.set(child, parent),
      connectAnimatedNodeToView: (node: number) => void drawn.add(node),
      disconnectAnimatedNodeFromView: (node: number) => void drawn.delete(node),
      addAnimatedEventToView(view: number, event: string, { nativeEventPath, animatedValueTag }: Mapping) {
        if (event === 'onScroll') followers.set(view, { axis: nativeEventPath[1], node: animatedValueTag });
      },
      removeAnimatedEventFromView: (view: number) => void followers.delete(view),
      startAnimatingNode: (
        _id: number,
        _node: number,
        { toValue = 0 }: { toValue?: number },
        onEnd: (end: object) => void,
      ) => after(() => onEnd({ finished: true, value: toValue }), 20),
      getValue: (tag: number, answer: (value: number) => void) => answer(read(tag)[1]),
    },
  };

  return {
    module,
    /** Hands a list's new position to the node that follows it. */
    follow(list: number, position: { x: number; y: number }): void {
      const follower = followers.get(list);
      if (follower) nodes.get(follower.node)!.value = position[follower.axis];
    },
    /** How far to the right a list's position has moved a view; nothing when it moves none. */
    shiftBy(list: number): number | undefined {
      for (const tag of drawn) {
        const style = nodes.get(nodes.get(tag)?.props?.style ?? 0);
        const transforms = nodes.get(style?.style?.transform ?? 0)?.transforms ?? [];
        const place = transforms.find(({ property }) => property === 'translateX')?.nodeTag;
        const [driver, shift] = read(place ?? 0);
        if (driver === followers.get(list)?.node) return shift;
      }
      return undefined;
    },
  };
}

export type Animations = ReturnType<typeof startAnimations>;
