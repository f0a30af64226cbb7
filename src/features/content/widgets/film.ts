import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import type { Banner } from '../models/Banner';
import type { Media } from '../models/Media';
import { VIDEO } from '../report/bannerFacts';

const phoneFormat = (): string => (PlatformUtils.isIOS() ? 'iphone' : 'android');

export const getVideoSource = (medias: readonly Media[]): string =>
  medias.find(({ format }) => format === `${phoneFormat()}-stream`)?.url ?? '';

/** Without a film, or when films are switched off, the banner's picture is drawn. */
export const hasVideoBanner = ({ bannerType, medias }: Banner): boolean =>
  bannerType === VIDEO &&
  getVideoSource(medias) !== '' &&
  ConfigHelper.isVideoBannerEnabled() &&
  (isHybris || ConfigHelper.shouldPlayVideoBannerHomePage());

/** A still picture of the banner: a film's first frame, if it has one. */
export const pictureOf = ({ bannerType, medias, imageUrl }: Banner): string =>
  (bannerType === VIDEO && medias.find(({ format }) => format.toLowerCase() === phoneFormat())?.url) ||
  imageUrl;

/** False for a banner whose picture editors have left out or not yet published. */
export const hasPicture = (banner: Banner): boolean => hasVideoBanner(banner) || pictureOf(banner) !== '';
