import { View } from 'react-native';
import { FormDropdown } from '@/components/form/FormDropdown';
import { FormField } from '@/components/form/FormField';
import { FormUtils } from '@/components/form/FormUtils';
import type { Option } from '@/components/form/Option';
import { roomFor } from '@/components/text/textDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import type { AreaPickerParams } from '../area/areaPickerParams';
import type { AddressFormState } from './useAddressForm';

const optionOf = (value = '', label = ''): Option[] => (value ? [{ value, label }] : []);

interface Props {
  state: AddressFormState;
}

/** Region and area side by side. Both open the same picker, which sets both. */
export function PlaceFields({ state }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { form, kind, place, countryCode, choosePlace } = state;
  const { isShipping } = kind;
  const labels = FormUtils.formLabel(countryCode);
  const region = isHybris
    ? labels.city
    : t(`myAccount:${ConfigHelper.getAddressCityPlaceHolderName()}` as TextKey);
  const regionLabel = isShipping ? region : t('myAccount:country');
  const areaLabel = isShipping ? labels.state : t('common:state');
  const { regionCode = '', regionName = '' } = place;

  const open = (firstStep: 'region' | 'city') => {
    const params: AreaPickerParams = {
      isForLargeItems: state.isForLargeItems,
      selectedRegion: regionCode ? { code: regionCode, name: regionName } : undefined,
      firstStep,
      isForBilling: !isShipping,
      onCallback: choosePlace,
    };
    navigation.navigate('addressList', params);
  };

  return (
    <View style={styles.row}>
      <FormField label={regionLabel} containerStyle={styles.half} testID="lblCity">
        <FormDropdown
          formProps={form}
          name="region"
          placeholder={isShipping ? regionLabel : t('myAccount:selectBillingCountry')}
          options={optionOf(regionCode, regionName)}
          onPress={() => open('region')}
        />
      </FormField>
      <FormField label={areaLabel} containerStyle={styles.half} testID="lblState">
        <FormDropdown
          formProps={form}
          name="regionArea"
          placeholder={isShipping ? t('myAccount:selectArea') : t('common:selectState')}
          placeholderTestID="lblSelectArea"
          options={optionOf(place.code, place.name)}
          onPress={() => open(regionCode ? 'city' : 'region')}
        />
      </FormField>
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  // Each takes its own line where the prompt would be cut.
  half: { flex: 1, minWidth: roomFor(145) },
}));
