import { entry, reads } from '../accessor';

/** A page's slots in drawing order; a page without an order of its own takes the one named "default". */
export function slotOrder(path: string): (page: string) => string[] {
  const orderOf = entry<string[]>(path, []);
  return reads(path, (page: string) => {
    const own = orderOf(page);
    return own.length > 0 ? own : orderOf('default');
  });
}
