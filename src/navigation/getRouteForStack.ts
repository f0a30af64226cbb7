import { type RouteName, RouteNames } from './RouteNames';
import { pathTo } from './routes/pathTo';
import { tabStacks } from './routes/tabStacks';

/** Names registered around a screen: those of its own stack first, then those of each level above it. */
export type Surroundings = string[][];

const stacks = Object.values(tabStacks);
const words = [...new Set(stacks.flatMap(({ ownNames }) => ownNames))];
const ownWord = new RegExp(`^(?:${words.join('|')})(?=[A-Z])(?!Screen$)`);

const isSomewhere = (name: string): boolean => pathTo(name).length > 0;

/**
 * The name under which a stack has a screen: with the stack's text in front ("BasketShipping"), as the stack's
 * own variant ("BasketProductDetails"), or the plain name. The variant of one stack stands for those of all:
 * "SearchRefine" asked for in the basket gives "BasketRefine", and the other way round where it has none.
 */
export function getRouteForStack(name: RouteName, surroundings: Surroundings): string {
  const stack = stacks.find(({ routes }) => routes[0].name === surroundings[0]?.[0]);
  const shared = name.replace(ownWord, '');
  const candidates = [
    ...(stack ? [stack.prefix + name, ...stack.ownNames.map((word) => word + shared)] : []),
    name,
    shared,
    ...words.map((word) => word + shared),
    RouteNames.basketStack + name,
  ];
  const isNear = (candidate: string) => surroundings.some((names) => names.includes(candidate));
  return candidates.find(isNear) ?? candidates.find(isSomewhere) ?? name;
}
