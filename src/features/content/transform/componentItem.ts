import { isHybris } from '@/root';
import { ComponentType } from '../models/ComponentType';
import { getMediaUrl } from './contentImage';
import type { DeliveredContentType, DeliveredMessage } from './DeliveredContent';

type Json = Record<string, unknown>;

const RAIL_COLOUR = 'rgba(221, 244, 250,0.5)';

export const getUpdatedUSPMessageImage = (messages: DeliveredMessage[] = []): Json[] =>
  messages.map((message) => ({
    ...message,
    images: (message.images ?? []).map((image) => ({ url: getMediaUrl(image) })),
  }));

interface Parts {
  banners: Json[];
  messages: Json[];
  items: Json[];
  paragraph?: string;
}

/** Fields that are copied unchanged. A missing one gets the model's default. */
const SAME = [
  'type',
  'title',
  'backGroundColor',
  'subtitle',
  'responsiveColumn',
  'responsiveRow',
  'link',
  'enableShopAllButton',
  'showTimer',
  'timerStartTime',
  'timerEndTime',
  'bannerType',
  'retailMediaAds',
  'productCodes',
  'titleStyleDesign',
  'descStyleDesign',
  'header',
  'description',
];

/** The JSON of a `CMSComponent`. */
export function getComponentItem(contentType: DeliveredContentType, parts: Parts): Json {
  const { type } = contentType;
  const isRotating = type === ComponentType.QRTRotatingImagesComponent;
  const isProducts = type === ComponentType.QRTProductCarouselComponent;
  return {
    ...Object.fromEntries(SAME.map((key) => [key, contentType[key]])),
    layoutName: contentType.mobileLayoutname,
    rotatingImagesData: isRotating ? parts.banners : [],
    trendingBanners: isRotating ? [] : parts.banners,
    departmentRecommendations: contentType.deptRecommendations,
    messages: parts.messages,
    railBGColor: isProducts ? contentType.railBGColor : RAIL_COLOUR,
    ...(!isHybris && {
      timerPillColor: isProducts ? contentType.timerPillColor : '',
      items: parts.items,
      paragraph: parts.paragraph,
    }),
  };
}
