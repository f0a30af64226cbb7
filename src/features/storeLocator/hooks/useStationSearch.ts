import { useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Position } from '@/platform/PositionTypes';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import type { FodelStation } from '../models/FodelStation';
import type { PointTerms } from '../screens/collectionPointParams';
import { FodelService } from '../services/FodelService';

interface StationSearchState {
  /** Missing until there was an answer. */
  stations?: FodelStation[];
  isLoading: boolean;
  hasFailed: boolean;
}

/** The partner's shops around a place. Only the last search counts. */
export function useStationSearch(terms: PointTerms['collectionPointPartnerDetails']) {
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [searchState, setSearchState] = useState<StationSearchState>({ isLoading: false, hasFailed: false });

  const search = async ({ latitude, longitude }: Position) => {
    const isCurrent = ignoreEarlier();
    setSearchState((before) => ({ ...before, isLoading: true, hasFailed: false }));
    const { stationsList, hasFailed } = await FodelService.getFodelStores({
      lat: String(latitude),
      long: String(longitude),
      apiKey: terms?.appKey ?? '',
      lang: ConfigHelper.isEnglishLanguage() ? 'en' : 'ar',
      url: terms?.baseUrl ?? '',
      country: terms?.country ?? '',
    });
    if (isCurrent()) setSearchState({ stations: stationsList, isLoading: false, hasFailed });
  };
  return { ...searchState, search };
}
