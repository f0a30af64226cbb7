import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';

/** The country's word for its regions. */
export const regionTexts = (): Record<'title' | 'search', TextKey> =>
  isHybris && ConfigHelper.isCountryUAE()
    ? {
        title: 'myAccount:selectEmirate',
        search: 'discovery:saearchByEmirate',
      }
    : {
        title: 'common:selectCity',
        search: 'discovery:saearchByCity',
      };
