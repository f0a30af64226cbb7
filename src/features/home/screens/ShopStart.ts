import type { DepartmentHost } from '../department/departmentLoader';

/** The root's own additions to the shop page. */
export interface ShopStart extends Pick<DepartmentHost, 'onOpen' | 'onShown'> {
  onShow: () => void;
  /** A hook: whether the departments stand beside their categories, rather than above them. */
  useMenuBeside: () => boolean;
}
