/*
 * Turns the slots of a content page into inserts for the product grid, each drawing only its own
 * slot. The array stays the same until an input changes, so the grid needn't lay out its rows
 * again.
 */
import { useMemo } from 'react';
import type { CMSPage } from '@/features/content/models/CMSPage';
import { placeInList } from '@/features/content/renderer/pageRows';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { CategoryContent } from '../components/CategoryContent';
import type { ListFacts } from '../reports/listingTracker';
import type { GridInsert } from './gridRows';

/** The editors' tiles between the products of a category. */
export const useContentTiles = (
  page: CMSPage | undefined,
  navigation: AppNavigation,
  pageInfoGa4: ListFacts,
): GridInsert[] =>
  useMemo(
    () =>
      (page?.slots ?? []).flatMap(({ slotId }) => {
        const after = placeInList(slotId);
        // A place of 0 means no tile here, and flatMap drops the slot.
        if (after === 0) return [];
        const content = { page, navigation, pageInfoGa4, slots: [slotId] };
        return { id: slotId, after, render: () => <CategoryContent {...content} /> };
      }),
    [page, navigation, pageInfoGa4],
  );
