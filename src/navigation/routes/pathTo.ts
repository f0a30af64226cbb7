import { rootRoutes } from './rootRoutes';
import type { Route } from './routeTable';

const innerRoutes = ({ shows }: Route): Route[] => {
  if (typeof shows === 'string') return [];
  return 'tabs' in shows ? shows.tabs : shows.routes;
};

const paths = new Map<string, string[]>();

/** Finds the shortest path to each route, level by level from the top. */
function readPaths(): void {
  const app = rootRoutes.find(({ name }) => name === 'app');
  let level = innerRoutes(app!).map((route) => ({ route, path: [route.name] }));
  while (level.length > 0) {
    for (const { route, path } of level) if (!paths.has(route.name)) paths.set(route.name, path);
    level = level.flatMap(({ route, path }) =>
      innerRoutes(route).map((inner) => ({ route: inner, path: [...path, inner.name] })),
    );
  }
}

/** The routes that lead from the level above the tabs to a screen, itself included; none for an unknown name. */
export function pathTo(name: string): string[] {
  if (paths.size === 0) readPaths();
  return paths.get(name) ?? [];
}
