import type { DepartmentEntry } from '@/features/search/services/departments';
import { observable } from '@/utils/observable';
import { departmentIdOf } from '../department/departments';
import type { Banner } from '../models/Banner';
import type { CMSPage } from '../models/CMSPage';
import { ComponentType } from '../models/ComponentType';

/** A department's own page comes before its menu. */
const entryOf = ({ bannerTitle: title, urlLink: link, deliveryId, imageUrl: image }: Banner) => ({
  id: deliveryId || link,
  title,
  link,
  image,
  menuId: departmentIdOf(link) ? '' : deliveryId,
});

/** The departments that editors have listed on a page. */
export const menuOfPage = (page: CMSPage | undefined): DepartmentEntry[] =>
  (page?.slots ?? [])
    .flatMap(
      ({ components }) =>
        components.find(({ type }) => type === ComponentType.QRTMenuNavigationComponent)?.trendingBanners ??
        [],
    )
    .map(entryOf)
    .filter(({ id, title }) => id && title);

/** The departments that editors have listed on the home page, for the search page. */
export const departmentMenu = observable<DepartmentEntry[]>([]);
