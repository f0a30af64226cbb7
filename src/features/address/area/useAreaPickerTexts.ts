import { useTranslation } from '@/i18n/useTranslation';

interface Step {
  isShipping: boolean;
  isUAE: boolean;
  isSecondStep: boolean;
}

/** Regions are emirates in the Emirates, cities elsewhere, and countries for a billing address. */
export function useAreaPickerTexts({ isShipping, isUAE, isSecondStep }: Step) {
  const { t } = useTranslation();
  if (!isShipping) {
    return {
      title: t('common:selectCountryState'),
      region: t('myAccount:selectBillingCountry'),
      search: t('common:searchCountry'),
    };
  }
  const searchRegion = isUAE ? t('common:searchEmirate') : t('common:searchCity');
  return {
    title: isUAE ? t('common:selectCityArea') : t('common:selectCityAndArea'),
    region: isUAE ? t('common:selectEmirate') : t('common:selectCityShort'),
    search: isSecondStep ? t('common:searchArea') : searchRegion,
  };
}
