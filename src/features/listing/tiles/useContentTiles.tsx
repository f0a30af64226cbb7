import { useMemo } from 'react';
import type { CMSPage } from '@/features/content/models/CMSPage';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { CategoryContent } from '../components/CategoryContent';
import type { ListFacts } from '../reports/listingTracker';
import type { GridInsert } from './gridRows';

/** "Tile18" follows eighteen products. */
const PLACE = /^Tile([1-9]\d*)$/;

/** The editors' tiles between the products of a category. */
export const useContentTiles = (
  page: CMSPage | undefined,
  navigation: AppNavigation,
  pageInfoGa4: ListFacts,
): GridInsert[] =>
  useMemo(
    () =>
      (page?.slots ?? []).flatMap(({ slotId }) => {
        const [, place] = PLACE.exec(slotId) ?? [];
        if (!place) return [];
        const content = { page, navigation, pageInfoGa4, slots: [slotId] };
        return { id: slotId, after: Number(place), render: () => <CategoryContent {...content} /> };
      }),
    [page, navigation, pageInfoGa4],
  );
