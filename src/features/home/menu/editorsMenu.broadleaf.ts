import { NavigationNode } from '@/navigation/NavigationNode';
import { NavigationMenuService } from '../broadleaf/NavigationMenuService';
import type { MenuContent } from './menuContent';

/** The menu that editors keep under an id: one section for each entry, of its children. */
export async function editorsMenu(deliveryId: string): Promise<MenuContent> {
  const contents = await NavigationMenuService.getNavigationNodes(deliveryId);
  const nodeOf = ({ name, url }: { name: string; url: string }) =>
    Object.assign(new NavigationNode(false, 'INAPP', url, name), { nodeId: url });
  return {
    sections: contents.map((content) =>
      Object.assign(nodeOf(content), { childNodes: [content, ...content.children].map(nodeOf) }),
    ),
    banners: contents.flatMap(({ categoryBanners }) =>
      categoryBanners.map((banner) => ({ image: banner.getImageUrl(), urlLink: banner.urlLink })),
    ),
  };
}
