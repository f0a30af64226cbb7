/*
 * Takes the account's rows from the shop's navigation in Hybris. Until it is loaded, callers get
 * the same empty list at each render.
 */
import { drawerRows } from '@/features/account/navigationDrawer';
import { ShopFrontRepository } from '@/features/content/hybris/ShopFrontRepository';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { usePageData } from '@/store/usePageData';

const NONE: readonly NavigationNode[] = [];
const load = async () => drawerRows(await ShopFrontRepository.getNavigation());

/** The account's rows that editors have written. */
export const useWrittenRows = (): readonly NavigationNode[] => usePageData(load).data ?? NONE;
