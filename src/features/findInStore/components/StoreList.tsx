import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import type { StoreStock } from '@/features/product/models/StoreStock';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import type { Finding } from '../findInStoreCore';
import { regionTexts } from '../regionTexts';
import { PanelHeader } from './PanelHeader';
import { StoreNotFoundView } from './StoreNotFoundView';
import { StoreRow } from './StoreRow';

interface Props {
  finding: Finding;
  label?: string;
  onStorePress: (store: StoreStock) => void;
  onMorePress: () => void;
  onBackPress: () => void;
  onRegionPress: () => void;
}

/** Stores that have the article. */
export function StoreList({ finding, label, onStorePress, onMorePress, onBackPress, onRegionPress }: Props) {
  const { t } = useTranslation();
  const { search, stores, indexToken, isLoading, hasFailed } = finding;
  const regionName = search?.region?.name;
  // Further stores may have it, even if the first ones do not.
  const isMoreLeft = indexToken !== '';
  const isNothingThere = stores.length === 0 && !isLoading && (hasFailed || !isMoreLeft);
  const isRegionEmpty = Boolean(regionName) && !hasFailed;
  return (
    <View style={styles.view}>
      <PanelHeader
        title={regionName ? t('discovery:storesInRegion', { regionName }) : t('discovery:storeNearYou')}
        onBackPress={search?.isChosen ? onBackPress : undefined}
        action={search?.isChosen ? undefined : { title: t(regionTexts().title), onPress: onRegionPress }}
      />
      {isNothingThere && (
        <StoreNotFoundView
          title={t(isRegionEmpty ? 'discovery:itemNotAvailable' : 'discovery:storesNotFound')}
          subTitle={t(isRegionEmpty ? 'discovery:itemNotAvailableInLocation' : 'discovery:UnableFindStores', {
            regionName,
          })}
          onRetry={hasFailed ? onMorePress : undefined}
        />
      )}
      <ScrollView bounces={false}>
        {stores.map((store, at) => (
          <StoreRow
            key={store.code || store.name}
            store={store}
            label={at === 0 ? label : undefined}
            onPress={() => onStorePress(store)}
          />
        ))}
        {isMoreLeft && !isNothingThere && (
          <Button
            type="link"
            textType="bold"
            title={t(hasFailed ? 'common:retry' : 'myAccount:loadMore')}
            disabled={isLoading}
            onPress={onMorePress}
            testIdButton="btnLoadMore"
          />
        )}
      </ScrollView>
      <LoadingSpinner visible={isLoading} />
    </View>
  );
}

const styles = createStyles(() => ({ view: { flex: 1 } }));
