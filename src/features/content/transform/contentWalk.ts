import { removeEmptyValues } from '@/api/removeEmptyValues';
import { addScheme } from '@/config/addScheme';
import { isHybris } from '@/root';
import { flagOf } from '@/utils/flagOf';
import { isRecord } from '@/utils/isRecord';
import { readEach } from '@/utils/readEach';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { Audience } from './audience';
import { bannerLinks } from './bannerLinks';
import { getBannerTemplateData } from './bannerTemplateData';
import { getComponentItem, getUpdatedUSPMessageImage } from './componentItem';
import { getLayoutName, getMedia, getMediaUrl } from './contentImage';
import type {
  ContentAnswer,
  DeliveredBanner,
  DeliveredContentType,
  DeliveredItem,
  DeliveredPage,
  DeliveredSlot,
} from './DeliveredContent';

type Json = Record<string, unknown>;

/** A banner's place on a page. */
interface Place {
  departmentId: string;
  /** The slot's name in the content. */
  slotId: string;
  /** The component's place in its slot, from 1. */
  position: number;
}

/** The place of a carousel that a banner opens. */
const OUTSIDE: Place = { departmentId: '', slotId: '', position: 0 };

const EVERYBODY = 'all-users';
const LONGEST_ID = 99;

/** The promotion's id in analytics, which cuts off longer ones. */
export function componentIdOf(
  contentType: DeliveredContentType,
  { segmentation }: DeliveredBanner,
  { departmentId, slotId, position }: Place,
  siteId: string,
): string {
  const layout = getLayoutName(contentType);
  const name = contentType._meta?.name ?? '';
  const idWith = (shown: string) => [siteId, departmentId, slotId, shown, position, layout].join('-');
  const id = idWith(name);
  if (id.length <= LONGEST_ID) return id;
  const room = LONGEST_ID - `${segmentation || EVERYBODY}--${position}-${layout}`.length;
  return idWith(name.slice(0, Math.max(0, room)));
}

export function isForAudience(
  { segmentation }: DeliveredBanner,
  { segments, isSegmented }: Audience,
): boolean {
  if (!segmentation || !isSegmented) return true;
  const wantedSegment = String(segmentation).toLowerCase();
  return [EVERYBODY, ...segments].some((segment) => segment.toLowerCase() === wantedSegment);
}

/** The JSON of a `Banner`. */
export function getBannerItem(
  contentType: DeliveredContentType | undefined,
  banner: DeliveredBanner,
  componentId: string,
  audience: Audience,
): Json {
  const { _meta, name, linkTextList } = banner;
  const links = bannerLinks(banner);
  return {
    bannerType: banner.bannerType,
    ...(banner.templateData && { templateData: getBannerTemplateData(banner, contentType) }),
    componentId,
    medias: getMedia(banner, contentType),
    urlLink: links[0],
    urlLinkList: links,
    linkUrlText: linkTextList?.[0],
    linkTextList,
    bannerTitle: banner.bannerTitle,
    buttons: banner.buttons,
    name: name || _meta?.name,
    mobileImageShoppable: banner.mobileImageShoppable,
    ...(!isHybris && {
      linkUrlText: linkTextList?.[0] || banner.urlLinkList?.[0],
      name: name || _meta?.name || banner.mobileImage?.name,
      deliveryId: banner.deliveryId,
      bannerTitleColor: banner.bannerTitleColor,
      selectedBannerBackgroundColor: banner.selectedBannerBackgroundColor,
      promotionName: String(banner.bannerTitle ?? (_meta?.name || name || 'banner')).toLowerCase(),
      ...(banner.trendingCarousel && {
        trendingCarousel: componentOf(banner.trendingCarousel, OUTSIDE, audience),
      }),
      isFullHeightBanner: banner.isFullHeightBanner,
      trackbannerType: banner.banner_type?.toLowerCase(),
    }),
  };
}

const processBannerList = (
  banners: DeliveredBanner[] = [],
  contentType: DeliveredContentType,
  place: Place,
  audience: Audience,
): Json[] =>
  banners
    .filter((banner) => isForAudience(banner, audience))
    .map((banner) => {
      const id = componentIdOf(contentType, banner, place, audience.siteId);
      return getBannerItem(contentType, banner, id, audience);
    });

const addressOf = (image: DeliveredItem['image']): string =>
  typeof image === 'string' ? addScheme(image) : getMediaUrl(image);

/** The JSON of the `ContentItem`s of an accordion. */
const accordionEntries = (contentType: DeliveredContentType, place: Place, audience: Audience): Json[] => {
  const items = contentType.items?.length ? contentType.items : (contentType.accordions ?? []);
  const bannersOf = (banners?: DeliveredBanner[]) => processBannerList(banners, contentType, place, audience);
  return items.map((item) => ({
    ...item,
    image: addressOf(item.image) || getMedia(item.categoryBannerImage ?? {}, contentType)[0]?.url,
    subCategories: bannersOf(item.subCategories ?? item.trendingBanners),
    bannersImages: bannersOf(item.bannersImages),
  }));
};

const componentOf = (
  contentType: DeliveredContentType,
  place: Place,
  audience: Audience,
  paragraph?: string,
): Json =>
  getComponentItem(contentType, {
    banners: processBannerList(
      contentType.rotatingImagesData ?? contentType.trendingBanners,
      contentType,
      place,
      audience,
    ),
    messages: getUpdatedUSPMessageImage(contentType.messages),
    items: accordionEntries(contentType, place, audience),
    paragraph,
  });

const isSlotRestricted = ({ isSlotRestricted }: DeliveredSlot): boolean => flagOf(isSlotRestricted) === true;

/** One slot can hide the paragraphs of the whole page. */
const hasHiddenParagraphs = (slots: DeliveredSlot[]): boolean =>
  slots.some((slot) => isSlotRestricted(slot) && slot.contentTypes?.some(({ paragraph }) => paragraph));

const { AmplienceCategoryPage, AmplienceBrandPage, ...otherTypes } = AmpliencePageType;
/** Pages whose slots keep the editors' names. */
const WITH_OWN_NAMES: string[] = [
  otherTypes.AmplienceModularPage,
  otherTypes.AmplienceDepartmentPage,
  otherTypes.AmplienceCategoryCLPPage,
  otherTypes.AmplienceCategoryMyAccountEarlyAccessBanner,
];

function slotIdOf(slotId: string, pageType: string, departmentId: string, siteId: string): string {
  if (WITH_OWN_NAMES.includes(pageType)) return slotId;
  if (pageType === AmplienceCategoryPage) return `${siteId}-CatePage-${departmentId}-v2-${slotId}`;
  if (pageType === AmplienceBrandPage) return `${siteId}-${departmentId}-v2-${slotId}`;
  return `${siteId}-v2-${slotId}`;
}

const componentsOf = (
  { slotId = '', contentTypes = [] }: DeliveredSlot,
  departmentId: string,
  audience: Audience,
  hidesParagraphs: boolean,
): Json[] =>
  readEach(contentTypes, (contentType, index) => {
    const paragraph = hidesParagraphs ? undefined : contentType.paragraph;
    return componentOf(contentType, { departmentId, slotId, position: index + 1 }, audience, paragraph);
  });

/** A mere reference has no more than these. It is all that comes of unpublished content. */
const REFERENCE = ['_meta', 'id', 'contentType'];

const isEmptyRecord = (value: unknown): boolean =>
  isRecord(value) && Object.keys(value).every((name) => REFERENCE.includes(name));

/** The content without what editors left out or haven't published, such as a link or a component. */
export const removeEmptyContent = <Content>({ content }: ContentAnswer<Content>): Content | undefined =>
  removeEmptyValues(content, isEmptyRecord);

/** The JSON of a `CMSPage` from an answer of the content service. A slot that may not be shown keeps its place, empty. */
export function pageFrom(
  answer: ContentAnswer<DeliveredPage>,
  departmentId: string,
  pageType: string,
  audience: Audience,
): Json {
  const slots = removeEmptyContent(answer)?.slots ?? [];
  const hidesParagraphs = hasHiddenParagraphs(slots);
  return {
    slots: slots.map((slot) => ({
      slotId: slotIdOf(slot.slotId ?? '', pageType, departmentId, audience.siteId),
      components: isSlotRestricted(slot) ? [] : componentsOf(slot, departmentId, audience, hidesParagraphs),
    })),
  };
}
