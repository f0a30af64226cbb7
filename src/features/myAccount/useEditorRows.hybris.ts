/*
 * Loads the shop's navigation from Hybris and lets `drawerRows` turn it into the account's rows.
 */
import { drawerRows } from '@/features/account/navigationDrawer';
import { ShopFrontRepository } from '@/features/content/hybris/ShopFrontRepository';
import { usePageData } from '@/store/usePageData';

const load = async () => drawerRows(await ShopFrontRepository.getNavigation());

/** The account's rows that editors have written. */
export const useEditorRows = () => usePageData(load);
