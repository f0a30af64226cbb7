import { useState } from 'react';
import type { Listable } from '../models/Listed';
import { SaveToListSheet } from './SaveToListSheet';

/** The choice of lists for the products of a rail. It outlives the rail, which a sign-in replaces. */
export function useListSheet(page: string) {
  const [sheetState, setSheetState] = useState<{ product: Listable; isOpen: boolean }>();
  return {
    open: (product: Listable) => setSheetState({ product, isOpen: true }),
    sheet: sheetState && (
      <SaveToListSheet
        product={sheetState.product}
        isVisible={sheetState.isOpen}
        onClose={() => setSheetState({ ...sheetState, isOpen: false })}
        page={page}
      />
    ),
  };
}
