import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import type { Banner } from '../models/Banner';
import type { Media } from '../models/Media';
import { VIDEO } from '../report/bannerFacts';

const phoneFormat = (): string => (PlatformUtils.isIOS() ? 'iphone' : 'android');

/** Films are drawn as their first picture when films are switched off. */
export const hasVideoBanner = ({ bannerType }: Banner): boolean =>
  bannerType === VIDEO &&
  ConfigHelper.isVideoBannerEnabled() &&
  (isHybris || ConfigHelper.shouldPlayVideoBannerHomePage());

export const getVideoSource = (medias: readonly Media[]): string =>
  medias.find(({ format }) => format === `${phoneFormat()}-stream`)?.url ?? '';

/** The film's first frame. */
export const getPlaceHolderImageSource = (medias: readonly Media[]): string =>
  medias.find(({ format }) => format.toLowerCase() === phoneFormat())?.url ?? '';

/** A still picture of the banner. */
export const pictureOf = (banner: Banner): string =>
  (banner.bannerType === VIDEO && getPlaceHolderImageSource(banner.medias)) || banner.imageUrl;
