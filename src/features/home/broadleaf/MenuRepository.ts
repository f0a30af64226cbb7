import { CommerceClient } from '@/api/CommerceClient';
import { ConfigHelper } from '@/config/ConfigHelper';

interface MenuRequest {
  params: { id: string; depth: string };
}

/** The shop's menus, which editors keep beside the content pages. */
export const MenuRepository = {
  getNavigationMenu: ({ params: { id, depth } }: MenuRequest): Promise<unknown> =>
    CommerceClient.get(
      `${ConfigHelper.getBaseBLURL()}/api/menu/menus/amplience/fetch?id=${encodeURIComponent(id)}&app=voltari&depth=${encodeURIComponent(depth)}`,
    ),
};
