import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { StoreModel } from '@/models/StoreModel';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { FieldsPage } from '@/platform/AboveKeyboard';
import { createStyles } from '@/theme/createStyles';
import { type StoreChoiceOptions, useStoreChoice } from '../hooks/useStoreChoice';
import type { Collector } from '../models/Collector';
import { searchHint } from '../searchHint';
import { ClickCollectContactForm } from './ClickCollectContactForm';
import { ClickCollectStoreCard } from './ClickCollectStoreCard';
import { SearchLead } from './SearchLead';
import { StoreCarousel } from './StoreCarousel';
import { StoresMap } from './StoresMap';

interface ClickCollectStoreMapViewProps extends StoreChoiceOptions {
  /** Large items: pick-up points in place of stores. */
  isForLargeItems?: boolean;
  /** The store that has everything in the basket, and is near the shopper. */
  ffsRmsStoreCode?: string;
  /** First values of the contact form. */
  collector?: Partial<Collector>;
  /** Shows that form after the choice, and gets its values. */
  onSubmitPress?: (collector: Collector, store: StoreModel) => unknown;
}

/** A list's stores on a map and as cards. Fills the surrounding page, and scrolls where it is low. */
export function ClickCollectStoreMapView({
  isForLargeItems = false,
  ffsRmsStoreCode = '',
  collector,
  onSubmitPress,
  ...options
}: ClickCollectStoreMapViewProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const choice = useStoreChoice(options);
  const { stores, choose, isChosen } = choice;
  // Without a form the choice is finished here, and the other stores stay visible.
  const chosenStore = onSubmitPress && choice.chosenStore;

  const openSearch = () => {
    navigation.navigate('storeSearch', {
      stores,
      selectedStore: choice.chosenStore,
      onSelectedStore: choose,
      isForLargeItems,
      ffsRmsStoreCode,
    });
  };

  const isRecommended = ({ rmsStoreCode }: StoreModel) =>
    ffsRmsStoreCode !== '' && rmsStoreCode === ffsRmsStoreCode;

  return (
    <FieldsPage contentContainerStyle={styles.view}>
      <SearchLead hint={t(searchHint())} onPress={openSearch} />
      <StoresMap choice={choice} style={chosenStore ? styles.lowMap : styles.map} />
      {chosenStore ? (
        <>
          <ClickCollectStoreCard
            store={chosenStore}
            isSelected
            isWhole
            isRecommended={isRecommended(chosenStore)}
            isForLargeItems={isForLargeItems}
            onCancelPress={choice.cancel}
          />
          <ClickCollectContactForm
            collector={collector}
            onSubmitPress={(typed) => onSubmitPress(typed, chosenStore)}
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
                store={store}
                isSelected={isChosen(store)}
                isRecommended={isRecommended(store)}
                isForLargeItems={isForLargeItems}
                onStoreSelectPress={choose}
                containerStyle={styles.card}
              />
            )}
          />
        </View>
      )}
    </FieldsPage>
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
