import type { MenuContent } from './menuContent';

/** The Hybris back end's menus come whole. */
export const editorsMenu = async (_deliveryId: string): Promise<MenuContent> => ({
  sections: [],
  banners: [],
});
