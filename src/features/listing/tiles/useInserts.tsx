import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { AdUnit } from '@/features/content/ads/AdUnit';
import { useAds } from '@/features/content/ads/useAds';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { Filter } from '@/features/search/models/Filter';
import { FilterSection } from '../filters/FilterSection';
import type { useListingFilters } from '../filters/useListingFilters';
import type { GridInsert } from './gridRows';

/** Products between two filter sections. */
const BLOCK = 14;
const BELOW = { paddingBottom: 20 };

/** Rows between a listing's products: the editors' tiles, popular filters and advertisements. */
export function useInserts(
  sections: readonly Filter[],
  choices: ReturnType<typeof useListingFilters>,
  tiles: readonly GridInsert[],
): GridInsert[] {
  const latest = useLatest(choices);
  const { getState } = useStore();
  // Read once, because advertisements that appear later would move the products.
  const [hasAds] = useState(() => ExperimentSelector.hasListingAds(getState() as object));
  const ads = useAds('plp', hasAds);
  return useMemo(() => {
    const filters = sections.map(
      (filter, at): GridInsert => ({
        id: filter.key,
        after: BLOCK * (at + 1),
        render: () => (
          <FilterSection
            filter={filter}
            onFilterSelected={(...chosen) => latest.current.onFilterSelected(...chosen)}
            onViewAll={(facet) => latest.current.openFacet(facet)}
          />
        ),
      }),
    );
    const advertisements = ads.flatMap((ad, at): GridInsert[] => {
      const render = () => (
        <View style={BELOW}>
          <AdUnit ad={ad} />
        </View>
      );
      const row = ad.adPosition;
      return row === undefined ? [] : [{ id: `advertisement${at}`, row, render }];
    });
    return [...advertisements, ...tiles, ...filters];
  }, [sections, tiles, latest, ads]);
}
