import type { EngineCartEntry } from '@/features/experiments/services/cartLines';
import { ImageAsset } from '@/models/ImageAsset';
import { any, flag, list, type ModelClass, model, number, one, text, values } from '@/models/model';
import { Price } from '@/models/Price';
import { ProductDetail } from '@/models/ProductDetail';
import type { PointOfService } from '@/models/pickUpPlace';
import { piecesLeft } from '@/models/StockModel';
import { isHybris } from '@/root';
import { flagOf } from '@/utils/flagOf';
import { roundAmount } from '@/utils/money';

type Attributes = Partial<Record<string, unknown>>;

/** A reduction of a Broadleaf line, for each piece. */
export interface ItemAdjustment {
  amount?: { amount: number; currency?: string };
  codeUsed?: string;
  itemAdjustmentQuantity?: number;
  offerRef?: { id: string; name: string; attributes?: Attributes };
}

export class CartLine extends model('CartLine', {
  entryNumber: number(),
  quantity: number(),
  product: one(() => ProductDetail).orNothing(),
  /** Price of one piece. */
  basePrice: one(() => Price),
  totalPrice: one(() => Price).orNothing(),
  updateable: flag(),
  /** The products of a promotion, which share one line. */
  entries: list((): ModelClass<CartLine> => CartLine),
  status: text(),
  deliveryPointOfService: any<PointOfService | undefined>(),
  estimatedDelivery: text(),
  estimatedDeliveryDate: text(),
  isFulfillFromStore: flag(),

  // Promotions
  promotionApplied: flag(),
  /** An offer that the line nearly qualifies for. Broadleaf gives its text. */
  potentialPromotion: any<boolean | string>(() => false),
  multiProductPromoTitle: text(),
  productPromoMsg: text(),
  browseUrl: text(),
  marketingMessage: any<{ link?: string; displayDescription?: string } | undefined>(),
  itemAdjustments: values<ItemAdjustment>(),

  offerRefId: text(),
  offerRefName: text(),
  /** True for the first of the lines that one offer joins. */
  isBundleLeader: flag(),
  /** A refusal has said that the shop no longer sells it. */
  isWithdrawn: flag(),

  // Fields of Broadleaf only
  cartItemID: text(),
  productId: text(),
  sku: text(),
  name: text(),
  color: text(),
  size: text(),
  firstProductVariant: any<{ color?: string; size?: string } | undefined>(),
  /** True where the article has a storage capacity in place of a size. */
  isCapacity: flag(),
  /** Memory of a device, beside its capacity. */
  memory: text(),
  fullName: text(),
  email: text(),
  note: text(),
  /** The reason, in words, why the line cannot be bought as it is. */
  problem: text(),
  imageAsset: one(() => ImageAsset),
  attributes: any<Attributes>(() => ({})),
  internalAttributes: any<Attributes>(() => ({})),
}) {
  get hasEntries(): boolean {
    return this.entries.length > 0;
  }
  /** The basket's id for the line. */
  get productCode(): string {
    return isHybris ? (this.product?.code ?? '') : this.cartItemID;
  }
  /** The article's code in requests and errors of both back ends. */
  get articleId(): string {
    return this.sku || this.productCode;
  }
  get productName(): string {
    return this.name || this.product?.name || '';
  }
  get thumbnailImage(): string {
    return this.imageAsset.contentUrl || this.product?.imageUrl || '';
  }
  /** Can be ordered before it is in stock. */
  get isPreOrder(): boolean {
    return Boolean(flagOf(this.attributes.isPreOrder));
  }

  get chosenVariant() {
    const { color, size, fullName, email, note, product } = this;
    // A product may come with all its colours and sizes, of which one is selected.
    const variant = this.firstProductVariant ?? product?.variants[0];
    return {
      color: color || product?.productVariantColor || product?.selectedColor || variant?.color || '',
      size: size || product?.productVariantSize || product?.selectedSize || variant?.size || '',
      fullName,
      email,
      note,
    };
  }

  /** Full stock of the article, including the pieces in the basket. */
  get totalStock(): number {
    return piecesLeft(this.product?.stock);
  }
  /** Pieces that could still be added. */
  get remainingStock(): number {
    return Math.max(0, this.totalStock - this.quantity);
  }

  /** The line's price now, and before reductions and offers. */
  get price(): { price: number; basePrice: number } {
    const price = this.totalPrice?.value ?? 0;
    const priceBefore = Math.max(this.product?.basePrice?.value ?? 0, this.basePrice.value);
    return { price, basePrice: roundAmount(priceBefore * this.quantity) };
  }

  /** The line as recommendations and reports read it. */
  get cartEntry(): EngineCartEntry | null {
    const { product, totalPrice, quantity } = this;
    if (!product || !totalPrice) return null;
    return {
      code: product.colorVariantCode || product.code,
      baseProductPK: product.baseProductPK || product.baseProduct,
      currencyISO: totalPrice.currencyIso,
      quantity,
      unitPrice: quantity === 0 ? totalPrice.value : totalPrice.value / quantity,
    };
  }
}
