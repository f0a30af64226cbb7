/*
 * Loads the account menu that editors keep in Broadleaf. If no menu id is configured, the result
 * is an empty list and nothing is requested.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { fetchEditorsMenu } from '@/features/content/broadleaf/fetchEditorsMenu';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { usePageData } from '@/store/usePageData';

async function load(): Promise<readonly NavigationNode[]> {
  const id = ConfigHelper.getAccountMenuId();
  return id ? (await fetchEditorsMenu(id)).entries : [];
}

/** The account's rows that editors have written. */
export const useEditorRows = () => usePageData(load);
