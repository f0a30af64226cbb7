import { maxQuantity } from '@/features/cart/models/maxQuantity';
import type { ModularProductReference, ModularProducts } from '@/features/product/models/ModularProducts';
import { wordList } from '@/i18n/wordList';
import { readModel } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { piecesLeft } from '@/models/StockModel';
import type { LookItem } from '../components/LookList';
import { stockIn } from '../facts/stockIn';
import { COMPOSITE, isSizeMissing, stockLevelOf } from './basketRules';
import { sizeChoices } from './sizes';

/** The largest quantity of one piece of a look. */
const MAX_PIECES = 10;

const sizesOfPiece = (piece: ProductDetail) =>
  sizeChoices(piece, piece)
    .filter(({ isElsewhere }) => !isElsewhere)
    .map((size) => {
      const { stock } = piece.variants.find(({ code }) => code === size.code) ?? {};
      return { ...size, most: maxQuantity(piecesLeft(stock)) };
    });

/** A piece with a single size needs no choice. */
export function createPiece(piece: ProductDetail, quantity: number) {
  const [size, ...otherSizes] = piece.variants;
  return {
    code: (otherSizes.length === 0 && size?.code) || piece.code,
    listedAs: piece.colorVariantCode,
    baseProduct: piece.baseProduct,
    name: piece.name,
    picture: piece.imageUrl,
    price: piece.priceValue,
    wasPrice: piece.basePrice?.value ?? 0,
    employeePrice: piece.price.employeePrice,
    badges: piece.badges,
    offers: piece.potentialPromotions,
    isSoldOut: stockLevelOf(piece) === 0,
    needsChoice: otherSizes.length > 0,
    quantity,
    // Some pieces have no stock data.
    most: maxQuantity(stockLevelOf(piece) || Infinity),
    sizes: otherSizes.length > 0 ? sizesOfPiece(piece) : [],
    size: '',
    colours: [],
    isLargeItem: piece.isLargeItem,
    /** Warehouses of a large piece. */
    warehouses: piece.isLargeItem ? piece.stockWarehouseDetails : [],
  } satisfies LookItem & Record<string, unknown>;
}

export type Piece = ReturnType<typeof createPiece>;

/** Limits the piece to the stock of one warehouse. */
export function limitToWarehouse<Known extends Piece>(piece: Known, warehouse?: string): Known {
  const { warehouses, isSoldOut, most } = piece;
  if (warehouse === undefined || warehouses.length === 0) return piece;
  const warehouseStock = stockIn(warehouses, warehouse);
  return { ...piece, isSoldOut: isSoldOut || warehouseStock === 0, most: Math.min(most, warehouseStock) };
}

/** The page's own product as a piece, with the colour and size that are chosen on the page. */
export const chosenPiece = (variant: ProductDetail, quantity: number): Piece => ({
  ...createPiece(variant, quantity),
  listedAs: '',
  size: variant.sizeCode,
  needsChoice: isSizeMissing(variant),
});

/** The page's own product as a piece of its look; nothing if it is sold out or only sold in parts. */
export function ownPiece(product?: ProductDetail, variant?: ProductDetail, warehouse?: string) {
  const most = variant ? stockLevelOf(variant, warehouse) : 0;
  if (!variant || !product?.purchasable || product.itemType === COMPOSITE || most === 0) return undefined;
  return {
    ...chosenPiece(variant, 1),
    choice: wordList([variant.color, variant.selectedSize]),
    sizes: [],
    isSoldOut: false,
    most: maxQuantity(most, product.threshold || MAX_PIECES),
  };
}

function pieceOf({ target, quantity }: ModularProductReference): Piece {
  const piece = createPiece(readModel(ProductDetail, target), quantity);
  return { ...piece, most: maxQuantity(piece.most, MAX_PIECES) };
}

/** The back end's types of related products: parts of a package, and products of the look. */
const REFERENCES = { part: 'PACKAGE', look: 'PERFECT_WITH' } as const;

/** The products that belong to another one. */
export const piecesOf = (modular: ModularProducts | undefined, kind: keyof typeof REFERENCES): Piece[] =>
  (modular?.productReferences ?? [])
    .filter(({ referenceType }) => referenceType === REFERENCES[kind])
    .map(pieceOf);
