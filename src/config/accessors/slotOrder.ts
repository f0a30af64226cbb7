import { setting, withPaths } from '../accessor';

/** A page's slots in drawing order; a page without an order of its own takes the one named "default". */
export function slotOrder(path: string): (page: string) => string[] {
  const orderOf = setting.byName<string[]>(path, []);
  return withPaths(path, (page: string) => {
    const pageOrder = orderOf(page);
    return pageOrder.length > 0 ? pageOrder : orderOf('default');
  });
}
