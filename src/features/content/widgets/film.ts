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

/** The film's first frame. */
const getPlaceHolderImageSource = (medias: readonly Media[]): string =>
  medias.find(({ format }) => format.toLowerCase() === phoneFormat())?.url ?? '';

/** A still picture of the banner. */
export const pictureOf = (banner: Banner): string =>
  (banner.bannerType === VIDEO && getPlaceHolderImageSource(banner.medias)) || banner.imageUrl;

/** False for a banner whose picture editors have left out or not yet published. */
export const hasPicture = (banner: Banner): boolean => hasVideoBanner(banner) || pictureOf(banner) !== '';
