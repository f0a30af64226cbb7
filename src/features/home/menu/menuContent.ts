import type { NavigationNode } from '@/navigation/NavigationNode';

/** A category's picture in a menu. */
export interface MenuBanner {
  image: string;
  urlLink: string;
}

export interface MenuContent {
  /** The rows are their sub-entries. */
  sections: NavigationNode[];
  banners: MenuBanner[];
}
