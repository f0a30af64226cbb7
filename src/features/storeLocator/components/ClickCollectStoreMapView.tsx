import { useState } from 'react';
import { View } from 'react-native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreModel } from '@/models/StoreModel';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { type StoreChoiceOptions, useStoreChoice } from '../hooks/useStoreChoice';
import type { Collector } from '../models/Collector';
import { searchHint } from '../searchHint';
import { defaultStores } from '../services/defaultStores';
import { ClickCollectContactForm } from './ClickCollectContactForm';
import { ClickCollectStoreCard } from './ClickCollectStoreCard';
import { SearchLead } from './SearchLead';
import { StoreCarousel } from './StoreCarousel';
import { StoresMap } from './StoresMap';

interface ClickCollectStoreMapViewProps extends StoreChoiceOptions {
  /** The brand whose default store is being chosen in the account. */
  chosenConceptCode?: string;
  /** Large items: pick-up points in place of stores. */
  isForLargeItems?: boolean;
  /** The store that has everything in the basket, and is near the shopper. */
  ffsRmsStoreCode?: string;
  userDetails?: { customerName?: string; customerMobileNumber?: string; customerEmail?: string };
  /** Shows the contact form after the choice. Called with its values once the default store has been saved. */
  onSubmitPress?: (collector: Collector, store: StoreModel) => unknown;
}

/** A list's stores on a map and as cards. Fills the surrounding page. */
export function ClickCollectStoreMapView({
  chosenConceptCode,
  isForLargeItems = false,
  ffsRmsStoreCode = '',
  userDetails = {},
  onSubmitPress,
  ...options
}: ClickCollectStoreMapViewProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const choice = useStoreChoice(options);
  const { stores, choose, isChosen } = choice;
  const { isFromMyAccount = false } = options;
  const [isSaving, setSaving] = useState(false);
  // Without a form the choice is finished here, and the other stores stay visible.
  const chosen = onSubmitPress && choice.chosen;

  const openSearch = () => {
    navigation.navigate('storeSearch', {
      stores,
      selectedStore: choice.chosen,
      onSelectedStore: choose,
      searchHint: t(searchHint()),
      isFromMyAccount,
      isForLargeItems,
      ffsRmsStoreCode,
    });
  };

  const submit = async (collector: Collector) => {
    if (!chosen || isSaving) return;
    if (isFromMyAccount && chosenConceptCode) {
      setSaving(true);
      try {
        await defaultStores.save(collector, chosen, chosenConceptCode);
      } catch (error) {
        AlertHelper.showAlert(error as Error);
        return;
      } finally {
        setSaving(false);
      }
    }
    await onSubmitPress?.(collector, chosen);
  };

  const isRecommended = ({ rmsStoreCode }: StoreModel) =>
    isHybris &&
    ConfigHelper.isFulfillmentModuleEnabled() &&
    ConfigHelper.isFulfillmentCNCEnabled() &&
    rmsStoreCode === ffsRmsStoreCode;
  const factsOf = (store: StoreModel) => ({
    storeCode: store.rmsStoreCode,
    storeName: store.displayName,
    address: isHybris
      ? store.address.formattedAddress
      : store.address.addressLine1 || store.address.formattedAddress,
    workingHours: store.workingHours,
    workingHoursTitle: t('checkOut:workingHours'),
    isWarehouse: store.isWarehouse,
    isRecommended: isRecommended(store),
    isForLargeItems,
    pickupDirections: store.pickupDirections,
  });

  return (
    <View style={styles.view}>
      <SearchLead hint={t(searchHint())} onPress={openSearch} />
      <StoresMap choice={choice} style={chosen ? styles.lowMap : styles.map} />
      {chosen ? (
        <>
          <ClickCollectStoreCard
            {...factsOf(chosen)}
            isSelected
            isShowCancelButton
            onCancelPress={choice.cancel}
            storeNumberLines={3}
            addressNumberLines={4}
            workingHoursNumberLines={4}
          />
          <ClickCollectContactForm
            fullName={userDetails.customerName}
            mobileNo={userDetails.customerMobileNumber}
            email={userDetails.customerEmail}
            onSubmitPress={submit}
          />
        </>
      ) : (
        <View style={styles.carousel}>
          <StoreCarousel
            stores={stores}
            activeIndex={choice.activeIndex}
            onSnapItem={choice.show}
            renderCard={(store) => (
              <ClickCollectStoreCard
                {...factsOf(store)}
                displayNumber={store.index}
                addressNumberLines={4}
                workingHoursNumberLines={2}
                isSelected={isChosen(store)}
                showButton
                onStoreSelectPress={choose}
                containerStyle={styles.card}
              />
            )}
          />
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  view: { flexGrow: 1, backgroundColor: colors.screenBackgroundColor },
  // The cards cover its lower part. On low phones the page scrolls before they reach the store in the middle.
  map: { flexGrow: 1, minHeight: 410 },
  // The map shrinks once a store is chosen, to make room for its card and the form.
  lowMap: { height: 220 },
  carousel: { position: 'absolute', start: 0, end: 0, bottom: 0 },
  card: { flex: 1 },
}));
