import { useMemo } from 'react';
import { PlaceSearch } from '@/features/address/area/PlaceSearch';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/navigation/useAppNavigation';
import { StoreNotFoundView } from '../components/StoreNotFoundView';
import type { StoreRegion } from '../findInStoreCore';
import { useStoreRegions } from '../hooks/useStoreRegions';
import { regionTexts } from '../regionTexts';

export interface StoreRegionParams {
  regions?: StoreRegion[];
  onRegionPress?: (region: StoreRegion) => void;
}

/** Finds a region by typing, for the page that finds an article in stores. */
export function FindInStoreSearchScreen() {
  const { t } = useTranslation();
  const { regions: initialRegions, onRegionPress } = useParams<'findInStoreSearch'>();
  const { regions, hasFailed, load } = useStoreRegions(initialRegions);
  const places = useMemo(() => regions.map(({ isoCode, name }) => ({ code: isoCode, name })), [regions]);
  return (
    <PlaceSearch
      places={places}
      title={t(regionTexts().search)}
      onPress={({ code, name }) => onRegionPress?.({ isoCode: code, name })}
      renderEmpty={(text) =>
        hasFailed ? (
          <StoreNotFoundView
            title={t('discovery:genericErrorMsgTitle')}
            subTitle={t('discovery:genericErrorMsgSubTitle')}
            onRetry={load}
          />
        ) : (
          text !== '' && (
            <StoreNotFoundView
              title={t('discovery:cityNotFound')}
              subTitle={t('discovery:citySearchError', { searchQuery: text })}
            />
          )
        )
      }
    />
  );
}
