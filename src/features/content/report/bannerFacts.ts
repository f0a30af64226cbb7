import { NavigationService } from '@/navigation/NavigationService';
import type { Banner } from '../models/Banner';
import type { PageFacts } from '../renderer/PageContext';

/** A banner's place. All numbers count from 0. */
export interface BannerPlace {
  /** Single banner, one in a row or grid, or one of several that take turns. */
  kind: 'single' | 'list' | 'slide';
  /** Number of the slot on the page. */
  slot: number;
  /** Number within the component. */
  index: number;
  /** Number of the row within the component. */
  row: number;
}

export interface BannerReport {
  viewed: (banner: Banner, place: BannerPlace, page: PageFacts) => void;
  pressed: (banner: Banner, link: string, place: BannerPlace, page: PageFacts) => void;
}

export const VIDEO = 'VIDEO';

export const ctasOf = ({ bannerTemplateData }: Banner) => bannerTemplateData?.templateCTAs ?? [];

/** The link's index among the banner's links, followed by those of its buttons; -1 if it is none of them. */
export function getLinkIndex(link: string, banner: Banner): number {
  const links = [
    ...banner.urlLinkList,
    ...ctasOf(banner).map(({ templateCTALandingURL }) => templateCTALandingURL),
  ];
  return links.indexOf(link);
}

/** "summer-Link1": the banner's own name, and which of its links is meant, if any. */
export function getBannerName({ name, linkUrlText, urlLinkList }: Banner, at: number): string {
  if (!name) return linkUrlText;
  if (at < 0) return name;
  const count = urlLinkList.length;
  return at < count ? `${name}-Link${at + 1}` : `${name}-CTA${at - count + 1}`;
}

/** An editors' tile between the products is alone in its slot, which tells its place. Others have `position`. */
export const positionOf = (position: string, { slot }: BannerPlace, { categoryName }: PageFacts): string =>
  categoryName === 'tile_block' ? `Slot${slot}` : position;

/** A banner's link as a promotion. */
export const linkFacts = (banner: Banner, name: string, position: string) => ({
  id: banner.componentId,
  creative: NavigationService.getCurrentScreenName(),
  name,
  position,
  banner_type: banner.trackbannerType || banner.bannerType.toLowerCase(),
});

/** The products on a banner's picture: editors keep them beside the picture or inside it. */
export function hotspotsOf<Spot>({ mobileImageShoppable }: Banner): Spot[] {
  const image: { hotspots?: Spot[]; value?: { hotspots?: Spot[] } } = mobileImageShoppable ?? {};
  return image.hotspots ?? image.value?.hotspots ?? [];
}
