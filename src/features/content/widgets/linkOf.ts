import { I18nService } from '@/i18n/I18nService';
import type { CMSComponent } from '../models/CMSComponent';

/** The link at the end of a section. The app has words for it where editors wrote none. */
export function linkOf({ link, enableShopAllButton }: CMSComponent): { linkName: string; url: string } {
  const { linkName, url } = link;
  const isNamed = linkName !== '' || !enableShopAllButton || url === '';
  return isNamed ? link : { linkName: I18nService.t('onBoarding:shopAll'), url };
}
