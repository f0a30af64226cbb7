import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { singleFlight } from '@/utils/singleFlight';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { CMSPage } from '../models/CMSPage';
import type { Department } from '../models/Department';
import { CMSUtils } from '../transform/CMSUtils';
import type { CommercePageRequest } from './commercePages';
import { type ContentRequest, HomeRepository } from './HomeRepository';
import { userGroupHash } from './userGroups';

export interface PageRequest {
  /** Key of a department or category, as in its address. */
  pageId: string;
  pageType: string;
}

const siteId = (): string => CommonService.getBasePathParams().siteId;

/** Editors name departments and brands of the Broadleaf shops in small letters. */
const pageSite = (): string => (isHybris ? siteId() : siteId().toLowerCase());

const contentRequest = (pageId: string, more: Partial<ContentRequest> = {}): ContentRequest => ({
  pathParams: { pageId },
  params: CMSUtils.getAmplienceParameters(ConfigHelper.getLanguage()),
  ...more,
});

/** A content item that each site has one of. */
const siteItem = (name: string, more?: Partial<ContentRequest>): ContentRequest =>
  contentRequest(`${siteId()}-${name}`, more);

async function commerceRequest(data: CommercePageRequest['data']): Promise<CommercePageRequest> {
  const userGrouphash = await userGroupHash();
  return {
    pathParams: CommonService.getBasePathParams(),
    data: { appId: ConfigHelper.getAppId(), fields: 'OPTIMIZED', userGrouphash, ...data },
  };
}

const BRANDS = ['tillo', 'nuvella', 'razzel', 'fennick', 'ombrin', 'harvo'];
const lastSegment = (url: string): string => url.split('/').pop()?.toLowerCase() ?? '';

/** Tillo and Nuvella are one shop: it is called Nuvella in Bahrain. */
export function getPageIdv2(url: string): string {
  const brand = lastSegment(url);
  if (!BRANDS.includes(brand)) return '';
  const isOneShop = brand === 'tillo' || brand === 'nuvella';
  const name = isOneShop ? (ConfigHelper.isCountryBahrain() ? 'nuvella' : 'tillo') : brand;
  return `${ConfigHelper.getSiteId()}-${name}-LandingPage-v2`;
}

function getConceptSpecificAmpliencePage(concept: string): Promise<CMSPage> {
  const ending = !isHybris && ConfigHelper.isConceptVoltari() ? 'brand' : '-LandingPage';
  const pageType = AmpliencePageType.AmplienceBrandPage;
  return HomeRepository.getAmplienceData(
    contentRequest(`${pageSite()}-${concept}${ending}`, { departmentId: concept, pageType }),
  );
}

async function getConceptSpecificCmsPage(url: string): Promise<CMSPage> {
  const concept = lastSegment(url);
  if (!isHybris || ConfigHelper.isAmplienceBrandEnabled(concept)) {
    return getConceptSpecificAmpliencePage(concept);
  }
  const pageId = getPageIdv2(url);
  if (!pageId) throw new Error(`No brand has the page ${url}`);
  return HomeRepository.getConceptSpecificCmsPage(await commerceRequest({ pageId }));
}

function departmentRequest({ pageId, pageType }: PageRequest): ContentRequest {
  const ending = isHybris || ConfigHelper.hasDepartmentListing() ? pageType : '';
  return contentRequest(`${pageSite()}-${pageId}${ending}`, { departmentId: pageId, pageType });
}

const getAmplienceCMSPage = (request: PageRequest): Promise<CMSPage> =>
  HomeRepository.getAmplienceData(departmentRequest(request));

const getDepartmentCMS = async ({ pageId }: Pick<PageRequest, 'pageId'>): Promise<CMSPage> =>
  HomeRepository.getDepartmentCMS(await commerceRequest({ pageId: `${siteId()}-${pageId}` }));

/** Only the Hybris back end has pages of its own to fall back on. */
function isContentPage({ pageId, pageType }: PageRequest): boolean {
  if (!isHybris) return true;
  return pageType === AmpliencePageType.AmplienceCategoryPage
    ? ConfigHelper.isAmplienceCategoryEnabled(pageId)
    : ConfigHelper.isAmplienceDepartmentEnabled(pageId);
}

const shouldLoadAmplienceDepartmentList = (pageId: string): boolean =>
  !isHybris || ConfigHelper.isAmplienceDepartmentEnabled(pageId);

function departmentListRequest(list: string): ContentRequest {
  const pageId = `${siteId()}-${list}`;
  return contentRequest(pageId, {
    departmentId: pageId,
    pageType: AmpliencePageType.AmplienceDepartmentList,
  });
}

const getAmplienceOnBoardingCmsPage = (pageId: string): Promise<CMSPage> =>
  HomeRepository.getAmplienceData(
    contentRequest(pageId, { pageType: AmpliencePageType.AmplienceOnboardingPage }),
  );

/** Builds the request for a screen's page, and chooses the service that has it. */
export const CmsPageService = {
  getConceptSpecificCmsPage,

  // Departments
  getAmplienceCMSPage,
  getDepartmentCMSPage: (request: PageRequest): Promise<CMSPage> =>
    isContentPage(request) ? getAmplienceCMSPage(request) : getDepartmentCMS(request),
  getDepartmentList: async ({ pageId }: Pick<PageRequest, 'pageId'>): Promise<Department | undefined> =>
    shouldLoadAmplienceDepartmentList(pageId)
      ? HomeRepository.getAmplienceDepartmentList(departmentListRequest(pageId))
      : HomeRepository.getDepartmentList(await commerceRequest({ pageId: `${siteId()}-${pageId}` })),
  /** Asks the content service early. The commerce back end can't be asked before the shopper is known. */
  askForDepartmentPage: async (request: PageRequest): Promise<CMSPage | undefined> =>
    isContentPage(request) ? HomeRepository.askForPage(departmentRequest(request)) : undefined,
  askForDepartmentList({ pageId }: Pick<PageRequest, 'pageId'>): void {
    if (shouldLoadAmplienceDepartmentList(pageId)) {
      HomeRepository.askForDepartmentList(departmentListRequest(pageId));
    }
  },

  // Pages beside the departments
  getAmplienceDataForCategory: (deliveryId: string): Promise<CMSPage | undefined> =>
    HomeRepository.getAmplienceCLPData(
      contentRequest(deliveryId, { pageType: AmpliencePageType.AmplienceCategoryCLPPage }),
    ),
  getInHouseLandingCmsPage: async (pageId: string): Promise<CMSPage> =>
    HomeRepository.getInHouseLandingCmsPage(await commerceRequest({ pageId, fields: 'FULL' })),
  getOnBoardingCmsPage: async (pageId: string): Promise<CMSPage> =>
    !isHybris || ConfigHelper.isAmplienceOnboardingEnabled()
      ? getAmplienceOnBoardingCmsPage(pageId)
      : HomeRepository.getDepartmentListOnBoarding(await commerceRequest({ pageId })),
  getMyAccountEarlyAccessBannerDetails: (): Promise<CMSPage> =>
    HomeRepository.getAmplienceMyAccountEarlyAccessBannerAPI(
      siteItem('earlyaccess', { pageType: AmpliencePageType.AmplienceCategoryMyAccountEarlyAccessBanner }),
    ),

  // Single items
  getAmplienceVoucherAPI: (pageId: string) =>
    HomeRepository.getAmplienceSegmentVoucherAPI(
      contentRequest(pageId, { pageType: AmpliencePageType.AmplienceSegmentVoucherAPI }),
    ),
  getEmptyMessages: () => HomeRepository.getAmplienceEmptyMessages(siteItem('emptymessages')),
  /** Codes that every shopper may use. */
  getCartVouchers: async () =>
    ((await HomeRepository.getCartVouchers(siteItem('displayCartVouchers')))?.items ?? []) as {
      voucherCode: string;
      title?: string;
    }[],
  getTrendingSearch: () => HomeRepository.getAmplienceTrendingSearch(siteItem('trendingsearch')),
  getTierSegmentDetails: () => HomeRepository.getTierSegmentData(siteItem('tierdetails')),
  /** The page of the loyalty programme's bank card. */
  getCBCCLandingPage: () => HomeRepository.getCBCCLandingPageData(siteItem('cbcclanding')),
  getCrestleBenefits: () => HomeRepository.getCrestleBenefits(siteItem('crestlebenefits')),
  getBRFacetMappingDetails: async (): Promise<unknown> =>
    (await HomeRepository.getFacetMapping(siteItem('brfacetmapping')))?.items,
  /** Stored for the listings, which look up the content above a category's products. */
  getAmplienceCLPMetaData: singleFlight(async () => {
    const pageType = AmpliencePageType.AmplienceCategoryCLPPage;
    CMSUtils.clpMetaData = await HomeRepository.getAmplienceCLPMetaData(siteItem('clpmeta', { pageType }));
    return CMSUtils.clpMetaData;
  }),
};
