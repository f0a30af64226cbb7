import { isHybris } from '@/root';
import { ComponentType } from '../models/ComponentType';
import { getLayoutName, getMediaUrl } from './contentImage';
import type { DeliveredContentType, DeliveredItem, DeliveredMessage } from './DeliveredContent';

type Json = Record<string, unknown>;

const RAIL_COLOUR = 'rgba(221, 244, 250,0.5)';

const getTitle = ({ title }: DeliveredContentType): string => title ?? '';

/** 0 for a missing or unreadable date. */
const getDateInMilliSecconds = (date?: string): number => (date && Date.parse(date)) || 0;

const getDeptRecommendations = ({ deptRecommendations }: DeliveredContentType): Json => ({
  registered: deptRecommendations?.registered,
  guest: deptRecommendations?.guest,
});

const getLiveStreamingAndShortsData = ({ liveStreamingAndShortsData }: DeliveredContentType): Json => ({
  title: liveStreamingAndShortsData?.title,
  playlistID: liveStreamingAndShortsData?.playlistID,
});

export const getUpdatedUSPMessageImage = (messages: DeliveredMessage[] = []): Json[] =>
  messages.map((message) => ({
    ...message,
    images: (message.images ?? []).map((image) => ({ url: getMediaUrl(image) })),
  }));

/** Editors write numbers of rows and columns as numbers or as texts. */
const asText = (value: unknown): string => String(value ?? '');

interface Parts {
  banners: Json[];
  messages?: Json[];
  items?: DeliveredItem[];
  paragraph?: string;
}

/** Taken over as the content has them; a component without one has the model's default. */
const SAME = [
  'type',
  'backGroundColor',
  'subtitle',
  'link',
  'layoutType',
  'styleClass',
  'enableShopAllButton',
  'bannerType',
  'retailMediaAds',
  'titleStyleDesign',
  'descStyleDesign',
  'header',
  'description',
  ...(isHybris
    ? ['isCategoryDesignEnabled', 'mctaClass', 'mctaTitleClass', 'isSpeciallyForYou', 'adNumber']
    : []),
];

/** The JSON of a `CMSComponent`. */
export function getComponentItem(contentType: DeliveredContentType, parts: Parts): Json {
  const { type, productCodes = [], newFlashSaleEnable = false } = contentType;
  const isRotating = type === ComponentType.QRTRotatingImagesComponent;
  const isProducts = type === ComponentType.QRTProductCarouselComponent;
  return {
    ...Object.fromEntries(SAME.map((key) => [key, contentType[key]])),
    layoutName: getLayoutName(contentType),
    rotatingImagesData: isRotating ? parts.banners : [],
    trendingBanners: isRotating ? [] : parts.banners,
    responsiveColumn: asText(contentType.responsiveColumn),
    responsiveRow: asText(contentType.responsiveRow),
    ...(contentType.deptRecommendations && {
      departmentRecommendations: getDeptRecommendations(contentType),
    }),
    messages: parts.messages ?? [],
    title: getTitle(contentType),
    timerStartTime: getDateInMilliSecconds(contentType.timerStartTime),
    timerEndTime: getDateInMilliSecconds(contentType.timerEndTime),
    showTimer: String(contentType.showTimer ?? false),
    newFlashSaleEnable: isProducts && newFlashSaleEnable,
    railBGColor: isProducts ? contentType.railBGColor : RAIL_COLOUR,
    ...(isHybris
      ? {
          products: productCodes,
          ...(contentType.liveStreamingAndShortsData && {
            liveStreamingAndShortsData: getLiveStreamingAndShortsData(contentType),
          }),
        }
      : {
          products: [],
          productCodes,
          timerPillColor: isProducts ? contentType.timerPillColor : '',
          items: parts.items ?? [],
          accordions: parts.items ?? [],
          paragraph: parts.paragraph ?? '',
        }),
  };
}
