import { meaningOf } from '@/navigation/links/meaningOf';
import { UrlSplitKey } from '@/utils/AppConstants';
import type { Department, DepartmentButton } from '../models/Department';

/** Empty for an address that is no department's. */
export function departmentIdOf(url: string): string {
  const { kind, id } = meaningOf(url);
  return kind === 'department' ? id : '';
}

/** Shops without a list of departments keep the bare id. */
export const departmentUrl = (urlOrId: string): string =>
  departmentIdOf(urlOrId) ? urlOrId : UrlSplitKey.departmentSplitKey + urlOrId;

export const findButton = (list: Department, url: string): DepartmentButton | undefined =>
  list.buttons.find(({ linkUrlText }) => linkUrlText === url);

/** The department to open: the wanted one, else the first that the list has beside a deleted one. */
export function getDeptName(list: Department, url: string, gone?: string): string {
  if (url !== gone && findButton(list, url)) return url;
  const first = list.buttons.find(
    ({ type, linkUrlText }) => type && linkUrlText !== gone && departmentIdOf(linkUrlText),
  );
  return first?.linkUrlText ?? (url === gone ? '' : url);
}

/** Search suggestions by the address of the department. */
export const transformDepartmentList = (list: Department): Record<string, Record<string, unknown>[]> =>
  Object.fromEntries(
    list.buttons.map(({ linkUrlText, searchPlaceholderTexts }) => [linkUrlText, searchPlaceholderTexts]),
  );
