import { useState } from 'react';
import { isOtherCountry } from '@/config/isOtherCountry';
import type { Position } from '@/platform/PositionTypes';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import type { FodelStation } from '../models/FodelStation';
import type { PointPartner } from '../screens/collectionPointParams';
import { FodelService } from '../services/FodelService';

interface StationSearchState {
  /** Missing until there was an answer. */
  stations?: FodelStation[];
  isLoading: boolean;
  hasFailed: boolean;
}

/** The partner's shops around a place. Only the last search counts. */
export function useStationSearch(partner?: PointPartner) {
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [searchState, setSearchState] = useState<StationSearchState>({ isLoading: false, hasFailed: false });

  const search = async (position: Position) => {
    const isCurrent = ignoreEarlier();
    setSearchState((before) => ({ ...before, isLoading: true, hasFailed: false }));
    const found = await FodelService.findStations(position, partner);
    // Travellers are near shops of another country, where this one's orders can't go.
    const stations = (found ?? []).filter(({ countryIsoCode }) => !isOtherCountry(countryIsoCode));
    if (isCurrent()) setSearchState({ stations, isLoading: false, hasFailed: !found });
  };
  return { ...searchState, search };
}
