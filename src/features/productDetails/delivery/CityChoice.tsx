import { View } from 'react-native';
import { ChoiceHeading } from '@/components/product/ChoiceHeading';
import { useTranslation } from '@/i18n/useTranslation';
import { CityDropdown } from './CityDropdown';
import type { City } from './useCity';

/** The city for delivering a large item, whose warehouse sends it. */
export function CityChoice({ city }: { city: City }) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: 10 }} testID="cityChoice">
      <ChoiceHeading title={t('discovery:deliveryCity')} testID="txtLocation" />
      <CityDropdown city={city} placeholder={t('discovery:selectCity')} testID="dpnCitySelection" />
    </View>
  );
}
