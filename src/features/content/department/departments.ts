import { ConfigHelper } from '@/config/ConfigHelper';
import { meaningOf } from '@/navigation/links/meaningOf';
import type { Department, DepartmentButton } from '../models/Department';

/** Empty when the address isn't a department's. */
export function departmentIdOf(url: string): string {
  const { kind, id } = meaningOf(url);
  return kind === 'department' ? id : '';
}

/** Shops without a list of departments keep the bare id. */
export const departmentUrl = (urlOrId: string): string =>
  departmentIdOf(urlOrId) ? urlOrId : `/department/${urlOrId}`;

/** A link may write the address otherwise than the list: with a "/" at its end, or with the shop before it. */
const comparableUrl = (url: string): string => departmentIdOf(url).toLowerCase() || url;

export const findButton = ({ buttons }: Department, url: string): DepartmentButton | undefined =>
  buttons.find(({ linkUrlText }) => comparableUrl(linkUrlText) === comparableUrl(url));

/**
 * The department to open: the wanted one, or else the first in the list. `deletedUrl` is a deleted one; a shop without
 * a list then has its usual one.
 */
export function chooseDepartmentUrl(list: Department, url: string, deletedUrl?: string): string {
  const matchingButton = findButton(list, url);
  if (matchingButton && matchingButton.linkUrlText !== deletedUrl) return matchingButton.linkUrlText;
  const first = list.buttons.find(
    ({ type, linkUrlText }) => type && linkUrlText !== deletedUrl && departmentIdOf(linkUrlText),
  );
  return first?.linkUrlText ?? (url === deletedUrl ? ConfigHelper.getFallbackDepartment() : url);
}
