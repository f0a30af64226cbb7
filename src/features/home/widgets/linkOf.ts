import { I18nService } from '@/i18n/I18nService';
import type { CMSComponent } from '../models/CMSComponent';

/** Where a part of the page goes on. Editors may leave the words to the app. */
export function linkOf({ link, enableShopAllButton }: CMSComponent): { linkName: string; url: string } {
  const { linkName, url } = link;
  const isNamed = linkName !== '' || !enableShopAllButton || url === '';
  return isNamed ? link : { linkName: I18nService.t('onBoarding:shopAll'), url };
}
