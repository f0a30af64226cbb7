import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const { PLP_VIEW_STYLE: KEY } = LocalStorageKeys;

/** Tells whether a listing shows pictures only, three in a row, as the category or the shopper wants it. */
export function useViewStyle(isPictureCategory: boolean) {
  const isInExperiment = useSelector(ExperimentSelector.isListingEnriched);
  const isOffered = isInExperiment && ConfigHelper.isPLPEnrichmentEnabled();
  const [storedView, setStoredView] = useState<boolean | null>(null);
  useEffect(() => {
    if (isOffered) LocalStorage.get<boolean>(KEY).then(setStoredView);
  }, [isOffered]);
  const isPictures = isOffered && (storedView ?? isPictureCategory);
  return {
    isPictures,
    toggle: isOffered
      ? () => {
          setStoredView(!isPictures);
          LocalStorage.set(KEY, !isPictures);
        }
      : undefined,
  };
}
