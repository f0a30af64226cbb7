/*
 * Fetches what editors have written from the content service and turns it into the app's models.
 * Pages and the department list are fetched by key through preloaders, so a request can be sent
 * ahead of the screen that needs it; category content goes by delivery id and straight to the
 * client. Whole pages all pass through `toPage`, whereas single items are returned as plain data
 * without their empty content.
 */
import { callNames } from '@/api/callNames';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { CMSPage } from '../models/CMSPage';
import { Department } from '../models/Department';
import { readAudience } from '../transform/audience';
import { removeEmptyContent } from '../transform/contentWalk';
import type {
  ContentAnswer,
  DeliveredContentType,
  DeliveredDepartment,
  DeliveredPage,
} from '../transform/DeliveredContent';
import { departmentsFrom } from '../transform/departmentList';
import { readPage } from '../transform/readPage';
import { ContentClient } from './ContentClient';
import { createPreloader } from './createPreloader';

export interface ContentRequest {
  /** The content's key, or its delivery id. */
  pageId: string;
  /**
   * Not part of the address; it is only handed to `readPage`, as an empty string when absent.
   */
  departmentId?: string;
  /**
   * Names the request in reports and tells `readPage` what it is reading. The content is looked up
   * by `pageId` alone, so a key that ends in the type must already contain it.
   */
  pageType: string;
}

const apiNames = callNames.amplience;

/** Names the request in reports. */
export const pageCallName = (pageType: string): string => `${apiNames.getAmplienceData}/${pageType}`;

/**
 * Only the raw answer goes through the preloader. Turning it into a page happens afterwards, for
 * an early request and a normal one alike.
 */
const pagePreloader = createPreloader(({ pageId, pageType }: ContentRequest) => {
  const isTimed = !isHybris && pageType === AmpliencePageType.AmplienceDepartmentPage;
  // Kept as a function so that the request hasn't started yet when `timed` receives it.
  const fetchContent = () => ContentClient.byKey<DeliveredPage>(pageId, pageCallName(pageType));
  return isTimed ? timed(PerfAPIBreakPoints.API_DEPARTMENT_CONTENT, fetchContent) : fetchContent();
});

const listPreloader = createPreloader((pageId: string) => {
  // Broadleaf passes no name for this request; its duration is measured instead.
  const name = isHybris ? apiNames.getAmplienceDepartmentList : undefined;
  const fetchContent = () => ContentClient.byKey<{ items?: DeliveredDepartment[] }>(pageId, name);
  return isHybris ? fetchContent() : timed(PerfAPIBreakPoints.API_DEPARTMENT_LIST, fetchContent);
});

const toPage = (answer: ContentAnswer<DeliveredPage>, request: ContentRequest): Promise<CMSPage> =>
  readPage(answer, request.departmentId ?? '', request.pageType);

/** All that editors write for the app. */
export const ContentRepository = {
  /** Requests a page before the shopper is known. */
  preloadPage: async (request: ContentRequest): Promise<CMSPage> =>
    toPage(await pagePreloader.preload(request), request),
  getPage: async (request: ContentRequest): Promise<CMSPage> =>
    toPage(await pagePreloader.get(request), request),

  // `pageId` is a delivery id here, not a key, so the same string given to `getPage` would be
  // looked up under another path.
  async getCategoryContent(request: ContentRequest): Promise<CMSPage> {
    const { pageId, pageType } = request;
    return toPage(await ContentClient.byId<DeliveredPage>(pageId, pageCallName(pageType)), request);
  },

  preloadDepartmentList: listPreloader.preload,
  async getDepartmentList(pageId: string): Promise<Department | undefined> {
    const answer = await listPreloader.get(pageId);
    // The audience is read only after the list has arrived, and a failure of either rejects the
    // whole call.
    const list = departmentsFrom(answer, await readAudience(pageId));
    // When no list can be made from the answer, the caller gets undefined instead of an empty
    // department.
    return list && readModel(Department, list);
  },

  /** The content is one component, which becomes a page of its own. */
  async getEarlyAccessBanner(request: ContentRequest): Promise<CMSPage> {
    const name = apiNames.getAmplienceEarlyAccessBannerMyAccount;
    const { content } = await ContentClient.byKey<DeliveredContentType>(request.pageId, name);
    // The slot is made even if nothing was delivered. Its `contentTypes` is then undefined, and
    // `readPage` still gets a page with one slot.
    const slot = { slotId: 'MyAccountSlot', contentTypes: content && [content] };
    return toPage({ content: { slots: [slot] } }, request);
  },

  /** Content that is no page, as delivered. */
  getItem: async <Content = Record<string, unknown>>(
    pageId: string,
    apiName = apiNames.getAmplienceEmptyMessages,
  ): Promise<Content | undefined> => removeEmptyContent(await ContentClient.byKey<Content>(pageId, apiName)),
};
