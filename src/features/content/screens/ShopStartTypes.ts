import type { DepartmentHost } from '../department/departmentLoader';

/** The root's own additions to the shop page. */
export interface ShopStart extends Pick<DepartmentHost, 'onOpen' | 'onShown'> {
  onScreenOpened: () => void;
  /** A hook that tells whether departments are beside their categories instead of above. */
  useMenuBeside: () => boolean;
}
