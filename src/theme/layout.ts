import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';

export function buildLayout() {
  const isIOS = PlatformUtils.isIOS();
  const isEnglish = I18nService.locale !== 'ar';
  return {
    screenPadding: isIOS ? 20 : 16,
    screenPaddingFlex: isIOS ? 10 : 8,
    navToolbarPadding: isIOS ? 20 : 16,
    homeLayoutVerticalMargin: isIOS ? 8 : 4,
    navToolbarHeight: isIOS ? 44 : 62,
    pdpOfferStripHeight: isHybris ? (isIOS ? 44 : 40) : isIOS ? 60 : 54,
    itemDividerPadding: 12,
    itemPadding: 20,
    multiRowMargin: 5.5,
    kPaddingLeftiOS: isEnglish ? 1 : -1,
    kPaddingLeftAndroid: isEnglish ? 0 : 1,
    plpVariant1DefaultOffset: 130,
    plpVariant2DefaultOffset: 74,
    categoryDeptVerticalMenuBarWidth: 96,
    pdpCTCScrollOffset: 1260,
    pdpRatingScrollOffset: 720,
    revampBannerWidth: revampBannerWidth(),
  };
}

export const revampBannerWidth = (): number => (PlatformUtils.isIOS() ? 139 : I18nService.isRTL ? 134 : 131);
