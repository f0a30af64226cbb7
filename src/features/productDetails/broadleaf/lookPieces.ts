import { ConfigHelper } from '@/config/ConfigHelper';
import { fetchSaleableStock } from '@/features/product/broadleaf/fetchSaleableStock';
import type { SearchProduct } from '@/models/SearchProduct';
import type { LookItem } from '../components/LookList';
import { findProducts, hasCode, skusOf } from './listedProducts';

export interface LookPiece extends LookItem {
  /** The name of its own colour. */
  colour: string;
  /** The product on the page: its colour and size are chosen there. */
  isOwn: boolean;
  sizes: { code: string; label: string; isSoldOut: boolean; stockLeft: number }[];
}

type StockOf = (skus: readonly string[]) => number | undefined;

async function stockOfPieces(pieces: readonly SearchProduct[]): Promise<StockOf> {
  const records = await fetchSaleableStock(pieces.flatMap(skusOf).join(',')).catch(() => undefined);
  return (wantedSkus) => {
    // Without an answer everything is offered, as on the page.
    if (!records) return Infinity;
    const matchingRecords = records.filter(({ sku }) => wantedSkus.includes(sku));
    return matchingRecords.length > 0
      ? matchingRecords.reduce((sum, { stock }) => sum + stock, 0)
      : undefined;
  };
}

function pieceOf(product: SearchProduct, stockOf: StockOf, isOwn: boolean): LookPiece {
  const { sku, color, name, imagePortrait, price, wasPrice, size: sizes, siblings } = product;
  const stock = stockOf(skusOf(product)) ?? 0;
  const hasSizes = !isOwn && sizes.length > 1;
  return {
    code: sku,
    colour: color,
    isOwn,
    name,
    picture: imagePortrait,
    price,
    wasPrice,
    isSoldOut: stock <= 0,
    needsChoice: hasSizes,
    sizes: hasSizes
      ? sizes.map(({ code, size: label }) => {
          const stockLeft = stockOf([code]) ?? 0;
          return { code, label, isSoldOut: stockLeft <= 0, stockLeft };
        })
      : [],
    quantity: Number(isOwn),
    most: ConfigHelper.isQuantitySelectorCTCEnabled() ? stock : undefined,
    colours: siblings.map(({ code, color: shade, thumbnail }) => ({ code, name: shade, picture: thumbnail })),
  };
}

/** The product with others that complete the look; nothing when there are none. */
export async function loadLook(ownSku: string, skus: readonly string[]): Promise<LookPiece[]> {
  if (skus.length === 0) return [];
  const products = await findProducts([ownSku, ...skus]);
  if (products.length < 2) return [];
  const stockOf = await stockOfPieces(products);
  return products.flatMap((product) => {
    const isKnown = stockOf(skusOf(product)) !== undefined;
    return isKnown ? [pieceOf(product, stockOf, hasCode(product, ownSku))] : [];
  });
}

/** The piece with a chosen size. It keeps the colour's price until that of the size is known. */
export function chooseSize(piece: LookPiece, code: string): LookPiece {
  const size = piece.sizes.find((each) => each.code === code);
  if (!size) return piece;
  const most = piece.most && size.stockLeft;
  const quantity = Math.min(piece.quantity, size.stockLeft);
  return { ...piece, size: code, choice: size.label, needsChoice: false, most, quantity };
}

/** Loads a piece in another colour. */
export async function loadColour(code: string): Promise<LookPiece | undefined> {
  const [product] = await findProducts([code]);
  if (!product) return undefined;
  const stockOf = await stockOfPieces([product]);
  return pieceOf(product, stockOf, false);
}

/** The piece in a colour that the search does not know, which cannot be bought. */
export function chooseColour(piece: LookPiece, code: string): LookPiece {
  const newColour = piece.colours.find((colour) => colour.code === code);
  if (!newColour) return piece;
  const ownColour = { code: piece.code, name: piece.colour, picture: piece.picture };
  return {
    ...piece,
    code,
    colour: newColour.name,
    picture: newColour.picture,
    isSoldOut: true,
    sizes: [],
    quantity: 0,
    colours: piece.colours.map((colour) => (colour === newColour ? ownColour : colour)),
  };
}
