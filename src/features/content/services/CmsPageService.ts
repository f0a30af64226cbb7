import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { readAddress } from '@/navigation/links/address';
import { isHybris } from '@/root';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { CMSPage } from '../models/CMSPage';
import { ContactPage } from '../models/ContactPage';
import type { Department } from '../models/Department';
import { EmptyMessagingPage } from '../models/EmptyMessagingPage';
import { SegmentVoucherAPI, type VoucherItem } from '../models/SegmentVoucherAPI';
import { TierSegmentDetails } from '../models/TierSegmentDetails';
import { TrendingSearchPage } from '../models/TrendingSearchPage';
import { ContentRepository, type ContentRequest } from './ContentRepository';
import { commercePages } from './commercePages';

export interface PageRequest {
  /** Key of a department or category, as in its address. */
  pageId: string;
  pageType: string;
}

const siteId = (): string => ConfigHelper.getSiteId();

/** Editors name departments and brands of the Broadleaf shops in small letters. */
const pageIdPrefix = (): string => (isHybris ? siteId() : siteId().toLowerCase());

const BRANDS = ['tillo', 'nuvella', 'razzel', 'fennick', 'ombrin', 'harvo'];
const lastSegment = (url: string): string => readAddress(url).segments.at(-1)?.toLowerCase() ?? '';

/** Tillo and Nuvella are one shop: it is called Nuvella in Bahrain. */
export function brandPageId(url: string): string {
  const brand = lastSegment(url);
  if (!BRANDS.includes(brand)) return '';
  const isOneShop = brand === 'tillo' || brand === 'nuvella';
  const name = isOneShop ? (ConfigHelper.isCountryBahrain() ? 'nuvella' : 'tillo') : brand;
  return `${siteId()}-${name}-LandingPage-v2`;
}

async function getBrandPage(url: string): Promise<CMSPage> {
  const concept = lastSegment(url);
  if (!isHybris || ConfigHelper.isAmplienceBrandEnabled(concept)) {
    const ending = !isHybris && ConfigHelper.isConceptVoltari() ? 'brand' : '-LandingPage';
    return ContentRepository.getPage({
      pageId: `${pageIdPrefix()}-${concept}${ending}`,
      departmentId: concept,
      pageType: AmpliencePageType.AmplienceBrandPage,
    });
  }
  const pageId = brandPageId(url);
  if (!pageId) throw new Error(`No brand has the page ${url}`);
  return commercePages.getPage(pageId);
}

function departmentRequest({ pageId, pageType }: PageRequest): ContentRequest {
  const ending = isHybris || ConfigHelper.hasDepartmentListing() ? pageType : '';
  return { pageId: `${pageIdPrefix()}-${pageId}${ending}`, departmentId: pageId, pageType };
}

const getEditorsPage = (request: PageRequest): Promise<CMSPage> =>
  ContentRepository.getPage(departmentRequest(request));

/** Only the Hybris back end has pages of its own to fall back on. */
function isContentPage({ pageId, pageType }: PageRequest): boolean {
  if (!isHybris) return true;
  return pageType === AmpliencePageType.AmplienceCategoryPage
    ? ConfigHelper.isAmplienceCategoryEnabled(pageId)
    : ConfigHelper.isAmplienceDepartmentEnabled(pageId);
}

/** Page key of the list of departments. */
const LIST_PAGE = 'DepartmentListing';
const listPageId = (): string => `${siteId()}-${LIST_PAGE}`;

const hasContentList = (): boolean => !isHybris || ConfigHelper.isAmplienceDepartmentEnabled(LIST_PAGE);

/** A content item that each site has one of. */
const siteItem = <Content>(name: string, apiName?: string) =>
  ContentRepository.getItem<Content>(`${siteId()}-${name}`, apiName);

/** Builds the request for a screen's page, and chooses the service that has it. */
export const CmsPageService = {
  getBrandPage,

  // Departments
  getEditorsPage,
  getDepartmentCMSPage: (request: PageRequest): Promise<CMSPage> =>
    isContentPage(request) ? getEditorsPage(request) : commercePages.getPage(`${siteId()}-${request.pageId}`),
  getDepartmentList: (): Promise<Department | undefined> =>
    (hasContentList() ? ContentRepository : commercePages).getDepartmentList(listPageId()),
  /** Asks the content service early. The commerce back end can't be asked before the shopper is known. */
  preloadDepartmentPage: async (request: PageRequest): Promise<CMSPage | undefined> =>
    isContentPage(request) ? ContentRepository.preloadPage(departmentRequest(request)) : undefined,
  preloadDepartmentList(): void {
    if (hasContentList()) ContentRepository.preloadDepartmentList(listPageId());
  },

  // Other pages
  getInHouseLandingCmsPage: (pageId: string): Promise<CMSPage> => commercePages.getPage(pageId, 'FULL'),
  getOnBoardingCmsPage: (pageId: string): Promise<CMSPage> =>
    !isHybris || ConfigHelper.isAmplienceOnboardingEnabled()
      ? ContentRepository.getPage({ pageId, pageType: AmpliencePageType.AmplienceOnboardingPage })
      : commercePages.getPage(pageId),
  getMyAccountEarlyAccessBannerDetails: (): Promise<CMSPage> =>
    ContentRepository.getEarlyAccessBanner({
      pageId: `${siteId()}-earlyaccess`,
      pageType: AmpliencePageType.AmplienceCategoryMyAccountEarlyAccessBanner,
    }),

  // Single items
  async getSegmentVouchers(pageId: string): Promise<SegmentVoucherAPI> {
    const name = callNames.amplience.getAmplienceSegmentVoucherAPI;
    const vouchers = await ContentRepository.getItem(pageId, name);
    return readModel(SegmentVoucherAPI, vouchers ?? {});
  },
  getEmptyMessages: async (): Promise<EmptyMessagingPage> =>
    readModel(EmptyMessagingPage, (await siteItem('emptymessages')) ?? {}),
  getContactPage: async (): Promise<ContactPage> =>
    readModel(
      ContactPage,
      (await siteItem('contactus', callNames.amplience.getAmplienceContactUsList)) ?? {},
    ),
  /** Codes that every shopper may use. */
  getCartVouchers: async (): Promise<VoucherItem[]> =>
    readModel(SegmentVoucherAPI, (await siteItem('displayCartVouchers')) ?? {}).items,
  getTrendingSearch: async (): Promise<TrendingSearchPage> =>
    readModel(TrendingSearchPage, await siteItem('trendingsearch')),
  getTierSegmentDetails: async (): Promise<TierSegmentDetails> =>
    readModel(TierSegmentDetails, await siteItem('tierdetails')),
  /** The page of the loyalty programme's bank card. */
  getCBCCLandingPage: () => siteItem<Record<string, unknown>>('cbcclanding'),
  /** A bank's discount for paying with its cards. */
  getCardPromotion: () =>
    siteItem<{ title?: string; content?: string[]; linkText?: string; url?: string }>('binpromo'),
  getCrestleBenefits: () => siteItem<Record<string, unknown>>('crestlebenefits'),
  getBRFacetMappingDetails: async (): Promise<unknown> =>
    (await siteItem<{ items?: unknown }>('brfacetmapping'))?.items,
};
