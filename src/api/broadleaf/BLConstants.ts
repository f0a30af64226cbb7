import { BuildConfig } from '@/platform/BuildConfig';

const richContent = (path: string): string => `${BuildConfig.RICH_CONTENT_BASE_URL}/delivery/${path}`;

/** Addresses of the manufacturers' own product descriptions. Callers append their ids. */
export const BLConstants = {
  BLFLEXMATCH: richContent('webcall/match/'),
  BLFLEXFETCH: richContent('webcall/fetch/'),
};

/** Reasons for refusing a code for free delivery. */
export const FreeShippingErrorCodes = {
  APPLY_ON_PAYMENT_PAGE: 'APPLY_ON_PAYMENT_PAGE',
  FREESHIPPING_THRESHOLD: 'FREESHIPPING_THRESHOLD_MET',
  INVALID_ITEMS: 'INVALID_ITEMS',
} as const;
