/*
 * Loads the editors' account menu from Broadleaf again whenever the page comes forward.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { editorsMenu } from '@/features/home/menu/editorsMenu';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { useOwnData } from './useOwnData';

/**
 * One shared list keeps the same identity between renders while there is no data.
 */
const NONE: readonly NavigationNode[] = [];

async function load(): Promise<readonly NavigationNode[]> {
  const id = ConfigHelper.getAccountMenuId();
  return id ? (await editorsMenu(id)).sections : NONE;
}

/** The account's rows that editors have written. */
export const useWrittenRows = (): readonly NavigationNode[] => useOwnData(load).data ?? NONE;
