import { useState } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS } from '@/config/countries';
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

/** Travellers are near shops of another country, where this one's orders can't go. */
function isAbroad({ countryIsoCode }: FodelStation): boolean {
  const country = countryIsoCode.toLowerCase();
  return country in COUNTRY_FACTS && country !== ConfigHelper.getCountryCode();
}

/** The partner's shops around a place. Only the last search counts. */
export function useStationSearch(partner?: PointPartner) {
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [searchState, setSearchState] = useState<StationSearchState>({ isLoading: false, hasFailed: false });

  const search = async (position: Position) => {
    const isCurrent = ignoreEarlier();
    setSearchState((before) => ({ ...before, isLoading: true, hasFailed: false }));
    const found = await FodelService.findStations(position, partner);
    const stations = (found ?? []).filter((station) => !isAbroad(station));
    if (isCurrent()) setSearchState({ stations, isLoading: false, hasFailed: !found });
  };
  return { ...searchState, search };
}
