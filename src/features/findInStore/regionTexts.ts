import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';

/** What a country calls its regions. */
export const regionTexts = (): Record<'title' | 'subtitle' | 'search', TextKey> =>
  isHybris && ConfigHelper.isCountryUAE()
    ? {
        title: 'myAccount:selectEmirate',
        subtitle: 'discovery:selectEmirateSubTex',
        search: 'discovery:saearchByEmirate',
      }
    : {
        title: 'common:selectCity',
        subtitle: 'discovery:selectCitySubTex',
        search: 'discovery:saearchByCity',
      };
