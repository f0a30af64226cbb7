import { hasNationalAddresses } from '@/features/address/form/hasNationalAddresses';
import { I18nService } from '@/i18n/I18nService';

export interface Banner {
  picture: string;
  page: string;
}

/** For Saudi Arabia, the one country with such addresses. */
export function addressBannerOf(settings: Record<string, unknown> | null | undefined): Banner | undefined {
  if (!settings || !hasNationalAddresses()) return undefined;
  const { banner_url_en, banner_url_ar, banner_info_en, banner_info_ar } = settings;
  const picture = I18nService.select({ ltr: banner_url_en, rtl: banner_url_ar });
  const page = I18nService.select({ ltr: banner_info_en, rtl: banner_info_ar });
  return picture ? { picture: String(picture), page: String(page ?? '') } : undefined;
}
