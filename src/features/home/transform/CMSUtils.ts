import type { ActiveFacet } from '@/models/FilterKeys';
import { setFields } from '@/models/model';
import type { CLPAmplienceMetaData } from '../models/CLPAmplienceMetaData';
import { CMSPage, type CMSSlot } from '../models/CMSPage';
import { readAudience, userSegment } from './audience';
import { deliveryIdFor } from './categoryDelivery';
import * as components from './componentItem';
import * as images from './contentImage';
import { pageFrom } from './contentWalk';
import type { ContentAnswer, DeliveredDepartment, DeliveredSlot } from './DeliveredContent';
import { departmentsFrom } from './departmentList';

type Json = Record<string, unknown>;

interface Timed {
  startTime: number;
  endTime: number;
}

/** Entries that are live now; 0 means no start or no end. */
const getBannerArrayByTime = <Banner extends Timed>(banners: Banner[], now = Date.now()): Banner[] =>
  banners.filter(({ startTime, endTime }) => (!startTime || startTime <= now) && (!endTime || endTime > now));

/** Readers for the answers of the content service. */
export const CMSUtils = {
  /** Last loaded; until then no category has content of its own. */
  clpMetaData: undefined as CLPAmplienceMetaData | undefined,
  /** Id of the content above a category's products; empty when there is none. */
  amplienceDeliveryIdForCategory: (category: string, filters?: readonly ActiveFacet[]): string =>
    deliveryIdFor(category, CMSUtils.clpMetaData?.metaItems ?? [], filters),

  ...images,
  ...components,
  getBannerArrayByTime,

  /** Parameters of all content requests: nested content inline, in the shopper's language. */
  getAmplienceParameters: (language: string) => ({ depth: 'all', format: 'inlined', locale: language }),

  convertAmplienceToCMSData: async (
    response: ContentAnswer<{ slots?: DeliveredSlot[] }>,
    departmentId: string,
    pageType: string,
  ): Promise<Json> => pageFrom(response, departmentId, pageType, await readAudience(departmentId)),

  convertAmplienceToDepartmentList: async (
    response: ContentAnswer<{ items?: DeliveredDepartment[] }>,
    departmentId: string,
  ): Promise<Json | undefined> => departmentsFrom(response, departmentId, await readAudience(departmentId)),

  convertAmplienceToVoucherData: ({ content }: ContentAnswer<{ items?: Json[] }>): Json => ({
    items: content?.items ?? [],
  }),

  /** The segment as voucher calls carry it, or as it follows a department's name in analytics. */
  getSegmentationDetails(departmentKey: string, forVoucher = false): string {
    const segment = userSegment(departmentKey);
    return segment && !forVoucher ? `-${segment}` : segment;
  },
  getSegmentationOfferStrip: (): string => userSegment(),

  /** The page with the shopper's own slots in place of those of the same name, or behind them. */
  getMergedCMSAndCustomUserData(customUserSlots: CMSSlot[], page: CMSPage): CMSPage {
    const own = new Map(customUserSlots.map((slot) => [slot.slotId, slot]));
    const slots = page.slots.map((slot) => own.get(slot.slotId) ?? slot);
    const { pageId, pageName } = page;
    const merged = new CMSPage();
    setFields<CMSPage>(merged, { pageId, pageName, slots: [...new Set([...slots, ...own.values()])] });
    return merged;
  },
};
