import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { DeliveredBanner } from './DeliveredContent';

/** For each part its Arabic link, if there is one, else the other. */
const mergeWithReplace = (links: string[], arabicLinks: string[]): string[] =>
  Array.from(
    { length: Math.max(links.length, arabicLinks.length) },
    (_, at) => arabicLinks[at] || links[at] || '',
  );

/** The links of a banner's parts, from left to right. Arabic pictures may be mirrored, which turns the list around. */
export function bannerLinks({ urlLinkList, urlLinkListAr }: DeliveredBanner): string[] {
  const links = Array.isArray(urlLinkList) ? urlLinkList : [];
  if (ConfigHelper.isArabicURLEnabled() && ConfigHelper.getLanguage() === 'ar' && urlLinkListAr?.length) {
    return mergeWithReplace(links, urlLinkListAr);
  }
  return ConfigHelper.shouldReverseUrlListForArabic() && I18nService.isRTL ? [...links].reverse() : links;
}
