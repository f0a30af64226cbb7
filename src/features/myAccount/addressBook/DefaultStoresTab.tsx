import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { AnyConceptLogo } from '@/components/image/AnyConceptLogo';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { defaultStores } from '@/features/storeLocator/services/defaultStores';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { ConceptUtils } from '@/utils/ConceptUtils';

/** Pickup stores by brand. */
export function DefaultStoresTab() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data: stores = [], progress } = usePageData(defaultStores.fetch);
  const choose = (chosenConceptCode: string) =>
    navigation.navigate('clickAndCollectSelectStore', { chosenConceptCode });

  return (
    <StateAwareComponent
      {...progress}
      renderComponent={
        <ScrollView contentContainerStyle={styles.list}>
          <Text role="heading" textType="bold">
            {t('myAccount:ChooseYourCollectionStoreForEachBrand')}
          </Text>
          {stores.map(({ concept, formattedAddressData, workingHours }) => (
            <View
              key={concept.code}
              role="group"
              aria-label={ConceptUtils.getConceptName(concept.code)}
              style={styles.card}
              testID={`store_${concept.code}`}
            >
              <View style={styles.row}>
                <AnyConceptLogo code={concept.code} address={concept.imageUrl} style={styles.logo} />
                <Button
                  type="link"
                  size="small"
                  textType="bold"
                  title={t(formattedAddressData ? 'checkOut:change' : 'myAccount:selectDefaultStore')}
                  onPress={() => choose(concept.code)}
                  testIdButton={`btnStore_${concept.code}`}
                />
              </View>
              {formattedAddressData !== '' && (
                <>
                  <Text numberOfLines={1}>{formattedAddressData}</Text>
                  {workingHours !== '' && (
                    <Text type="small" isQuiet>
                      {`${t('checkOut:workingHours')}: ${workingHours}`}
                    </Text>
                  )}
                </>
              )}
            </View>
          ))}
        </ScrollView>
      }
    />
  );
}

const styles = createStyles(({ card, layout }) => ({
  list: { padding: layout.screenPadding, gap: 12 },
  card: { ...card, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  logo: { width: 84, height: 28 },
}));
