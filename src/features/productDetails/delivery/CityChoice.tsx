import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { ChoiceHeading } from '@/components/product/ChoiceHeading';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { City } from './useCity';

/** The city for delivering a large item, whose warehouse sends it. */
export function CityChoice({ city }: { city: City }) {
  const { t } = useTranslation();
  const { options, selectedCity, loadAgain, chooseCity } = city;
  return (
    <View style={styles.block} testID="cityChoice">
      <ChoiceHeading title={t('discovery:deliveryCity')} testID="txtLocation" />
      {options.length > 0 ? (
        <PickerDropdown
          data={options}
          value={selectedCity}
          placeholder={t('discovery:selectCity')}
          onDonePress={(value) => chooseCity(String(value))}
          testID="dpnCitySelection"
        />
      ) : (
        <Touchable onPress={loadAgain} style={styles.missing}>
          <Text>{t('discovery:selectCity')}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 10 },
  missing: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.lightGrayTwo,
  },
}));
