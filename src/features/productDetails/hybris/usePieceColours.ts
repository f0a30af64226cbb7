import { useMemo, useState } from 'react';
import { loadProducts } from '@/features/content/services/railProducts';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import { copyWith } from '@/models/model';
import { messageOf } from '@/store/request';
import { useOptionalData } from '@/store/useOptionalData';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { coloursOf } from '../quickAdd/listedChoices';
import { createPiece, limitToWarehouse, type Piece } from './pieces';

/** The colours of each listed product, its own one first. */
const loadColours = async (codes: string): Promise<ReturnType<typeof coloursOf>[]> =>
  (await loadProducts(codes.split(','))).map(coloursOf);

interface ColouredPiece {
  colour: string;
  piece: Piece;
}

/** Pieces of a look in their chosen colours. For large ones only that warehouse's stock counts. */
export function usePieceColours(references: readonly Piece[], warehouse?: string) {
  const [colouredPieces, setColouredPieces] = useState<Partial<Record<string, ColouredPiece>>>({});
  const [ignoreEarlier] = useState(lateResponseGuard);
  const codes = references.flatMap(({ listedAs }) => listedAs || []).join();
  const listedColours = useOptionalData(loadColours, codes);

  const rows = useMemo(
    () =>
      references.map((reference) => {
        const colours = listedColours?.find(([own]) => own.code === reference.listedAs) ?? [];
        const { piece, colour } = colouredPieces[reference.code] ?? {
          piece: reference,
          colour: colours[0]?.code,
        };
        return {
          origin: reference.code,
          piece: {
            ...limitToWarehouse(piece, warehouse),
            colours: colours.filter(({ code }) => code !== colour),
          },
        };
      }),
    [references, listedColours, colouredPieces, warehouse],
  );

  return {
    pieces: useMemo(() => rows.map(({ piece }) => piece), [rows]),
    /**
     * Shows another colour of a piece. Of several presses the last one counts; a colour that fails to load changes
     * nothing.
     */
    async showColour(code: string, colour: string): Promise<Piece | undefined> {
      const row = rows.find(({ piece }) => piece.code === code);
      if (!row) return undefined;
      const isCurrent = ignoreEarlier(row.origin);
      try {
        const detail = await ProductDetailService.getVariantDetails(colour);
        if (!isCurrent()) return undefined;
        const { name, isLargeItem, quantity } = row.piece;
        const wholeDetail = copyWith(detail, { name: detail.name || name, isLargeItem });
        const piece = { ...createPiece(wholeDetail, quantity), listedAs: colour };
        setColouredPieces((now) => ({ ...now, [row.origin]: { colour, piece } }));
        return piece;
      } catch (error) {
        Logger.info('Loading a colour of the look failed', messageOf(error));
        return undefined;
      }
    },
  };
}
