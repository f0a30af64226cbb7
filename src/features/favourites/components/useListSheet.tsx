import { useState } from 'react';
import type { Listable } from '../models/Listed';
import { SaveToListSheet } from './SaveToListSheet';

/** The choice of lists for the products of a rail. It outlives the rail, which a sign-in replaces. */
export function useListSheet(page: string) {
  const [saved, setSaved] = useState<{ product: Listable; isOpen: boolean }>();
  return {
    open: (product: Listable) => setSaved({ product, isOpen: true }),
    sheet: saved && (
      <SaveToListSheet
        product={saved.product}
        isVisible={saved.isOpen}
        onClose={() => setSaved({ ...saved, isOpen: false })}
        page={page}
      />
    ),
  };
}
