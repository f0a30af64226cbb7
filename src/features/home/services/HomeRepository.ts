import { AmplienceApiName } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { isHybris } from '@/root';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { CLPAmplienceMetaData } from '../models/CLPAmplienceMetaData';
import { CMSPage } from '../models/CMSPage';
import { Department } from '../models/Department';
import { EmptyMessagingPage } from '../models/EmptyMessagingPage';
import { SegmentVoucherAPI } from '../models/SegmentVoucherAPI';
import { TierSegmentDetails } from '../models/TierSegmentDetails';
import { TrendingSearchPage } from '../models/TrendingSearchPage';
import { CMSUtils } from '../transform/CMSUtils';
import { contentOf } from '../transform/contentWalk';
import type { ContentAnswer, DeliveredContentType, DeliveredDepartment } from '../transform/DeliveredContent';
import { askedAhead } from './askedAhead';
import { ContentClient, type ContentParams } from './ContentClient';
import { commercePages } from './commercePages';

export interface ContentRequest {
  /** The content's key, or its delivery id. */
  pathParams: { pageId: string };
  params: ContentParams;
  departmentId?: string;
  pageType?: string;
}

type Fields = Record<string, unknown>;

const apiNames = AmplienceApiName.amplience;

const pageName = ({ pageType = '' }: ContentRequest): string => `${apiNames.getAmplienceData}/${pageType}`;

const byKey = <Content = Fields>({ pathParams, params }: ContentRequest, apiName?: string) =>
  ContentClient.byKey<ContentAnswer<Content>>(pathParams.pageId, params, apiName);

const itemOf = async (request: ContentRequest): Promise<Fields | undefined> =>
  contentOf(await byKey(request, apiNames.getAmplienceEmptyMessages));

const keyOf = ({ pathParams }: ContentRequest): string => pathParams.pageId;

const pages = askedAhead((request: ContentRequest) => {
  const isTimed = !isHybris && request.pageType === AmpliencePageType.AmplienceDepartmentPage;
  const ask = () => byKey(request, pageName(request));
  return isTimed ? timed(PerfAPIBreakPoints.API_DEPARTMENT_CONTENT, ask) : ask();
}, keyOf);

const departmentLists = askedAhead((request: ContentRequest) => {
  const ask = () =>
    byKey<{ items?: DeliveredDepartment[] }>(
      request,
      isHybris ? apiNames.getAmplienceDepartmentList : undefined,
    );
  return isHybris ? ask() : timed(PerfAPIBreakPoints.API_DEPARTMENT_LIST, ask);
}, keyOf);

async function toPage(answer: ContentAnswer, { departmentId = '', pageType = '' }: ContentRequest) {
  return ObjectMapper.deserialize(
    CMSPage,
    await CMSUtils.convertAmplienceToCMSData(answer as ContentAnswer<Fields>, departmentId, pageType),
  );
}

/** All content that editors write for the app, as models. */
export const HomeRepository = {
  ...commercePages,

  /** Loads content without a shopper, who may not be known yet. */
  askForPage: async (request: ContentRequest): Promise<CMSPage> =>
    toPage(await pages.begin(request), request),
  getAmplienceData: async (request: ContentRequest): Promise<CMSPage> =>
    toPage(await pages.take(request), request),

  /**
   * Resolves with nothing when the category has no content, or it can't be read. The products are shown all the same.
   */
  async getAmplienceCLPData(request: ContentRequest): Promise<CMSPage | undefined> {
    const { pathParams, params } = request;
    try {
      return await toPage(await ContentClient.byId(pathParams.pageId, params, pageName(request)), request);
    } catch {
      return undefined;
    }
  },

  async getAmplienceCLPMetaData(request: ContentRequest): Promise<CLPAmplienceMetaData> {
    const answer = await byKey(request, pageName(isHybris ? request : { ...request, pageType: '' }));
    return ObjectMapper.deserialize(CLPAmplienceMetaData, { items: [], ...answer?.content });
  },

  askForDepartmentList: departmentLists.begin,
  async getAmplienceDepartmentList(request: ContentRequest): Promise<Department | undefined> {
    const answer = await departmentLists.take(request);
    const list = await CMSUtils.convertAmplienceToDepartmentList(answer, request.departmentId ?? '');
    return list && ObjectMapper.deserialize(Department, list);
  },

  async getAmplienceSegmentVoucherAPI(request: ContentRequest): Promise<SegmentVoucherAPI> {
    const answer = await byKey<{ items?: Fields[] }>(request, apiNames.getAmplienceSegmentVoucherAPI);
    return ObjectMapper.deserialize(SegmentVoucherAPI, CMSUtils.convertAmplienceToVoucherData(answer));
  },

  async getAmplienceEmptyMessages(request: ContentRequest): Promise<EmptyMessagingPage> {
    const answer = await byKey(request, isHybris ? apiNames.getAmplienceEmptyMessages : undefined);
    return ObjectMapper.deserialize(EmptyMessagingPage, answer);
  },

  getAmplienceTrendingSearch: async (request: ContentRequest): Promise<TrendingSearchPage> =>
    ObjectMapper.deserialize(TrendingSearchPage, await itemOf(request)),

  getCBCCLandingPageData: itemOf,
  getCrestleBenefits: itemOf,
  getFacetMapping: itemOf,
  getCartVouchers: itemOf,
  getTierSegmentData: async (request: ContentRequest): Promise<TierSegmentDetails> =>
    ObjectMapper.deserialize(TierSegmentDetails, await itemOf(request)),

  /** The content is one component, which becomes a page of its own. */
  async getAmplienceMyAccountEarlyAccessBannerAPI(request: ContentRequest): Promise<CMSPage> {
    const { content } = await byKey<DeliveredContentType>(
      request,
      apiNames.getAmplienceEarlyAccessBannerMyAccount,
    );
    const slot = { slotId: 'MyAccountSlot', isSlotRestricted: false, contentTypes: [content] };
    return toPage({ content: { slots: [slot] } }, request);
  },
};
