import { ScrollView } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { changeCountry } from '../screens/changeCountry';
import { CountryList } from './CountryList';

interface Props {
  isActive: boolean;
  closeModal: () => void;
}

/** The list of countries as a sheet over the account's settings. */
export function CountrySelectionModal({ isActive, closeModal }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isActive}
      onCloseModal={closeModal}
      testID="countrySelection"
      content={
        <ScrollView>
          <Text role="heading" type="large" textType="bold" style={styles.title}>
            {t('screenTitle:countrySelection')}
          </Text>
          <CountryList onPress={(country) => changeCountry(country, closeModal)} />
        </ScrollView>
      }
    />
  );
}

const styles = createStyles(() => ({ title: { textAlign: 'center', paddingVertical: 16 } }));
