import { Logger } from '@/utils/Logger';
import { getMediaUrl } from '../transform/contentImage';
import type { DeliveredImage } from '../transform/DeliveredContent';
import { MenuRepository } from './MenuRepository';

/** The type of an entry that carries banners. */
const MenuItemTypes = { QRTBanner: 'QRTBanner' } as const;

interface BannerRecord {
  urlLink?: string;
  mwebimage?: DeliveredImage & { id?: string };
}

interface MenuRecord {
  content?: {
    name?: string;
    url?: string;
    type?: string;
    displayOrder?: unknown;
    style?: unknown;
    isParent?: unknown;
    categoryBanners?: BannerRecord[];
    children?: MenuRecord[];
    _meta?: { deliveryId?: string; hierarchy?: { parentId?: string } };
  };
}

/** A banner without a picture is none. */
const getCategoryBanners = (banners: BannerRecord[] = []) =>
  banners
    .filter(({ mwebimage }) => mwebimage)
    .map(({ urlLink = '', mwebimage }) => ({
      urlLink,
      mwebimage,
      getImageUrl: () => getMediaUrl(mwebimage),
    }));

const childOf = ({ content: { name = '', url = '' } = {} }: MenuRecord) => ({
  name,
  url,
  navigationData: 'child-static-content',
});

/** Editors may leave out anything: an entry that lacks a part stays, and so do those after it. */
const getContents = (records: MenuRecord[]) =>
  records.map(({ content = {} }) => {
    const { name = '', url = '', type = '', displayOrder, style, isParent, _meta } = content;
    return {
      name,
      url,
      type,
      displayOrder,
      style,
      isParent,
      navigationData: 'parent-static-content',
      categoryBanners: type === MenuItemTypes.QRTBanner ? getCategoryBanners(content.categoryBanners) : [],
      meta: {
        deliveryId: _meta?.deliveryId ?? '',
        hierarchy: { parentId: _meta?.hierarchy?.parentId ?? '' },
      },
      children: (content.children ?? []).map(childOf),
    };
  });

export type MenuEntry = ReturnType<typeof getContents>[number];

const getIdBasedNavigationNodes = (id: string) =>
  MenuRepository.getNavigationMenu({ params: { id, depth: '-1' } });

export const NavigationMenuService = {
  /** Resolves with an empty list when there is no such menu, or it can't be read. */
  async getNavigationNodes(id: string): Promise<MenuEntry[]> {
    try {
      const records = await getIdBasedNavigationNodes(id);
      return Array.isArray(records) ? getContents(records) : [];
    } catch (error) {
      Logger.warn('A menu was not loaded', error);
      return [];
    }
  },
};
