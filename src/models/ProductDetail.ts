import { IPDPDataSource } from '@/utils/constants/catalogue';
import { ExtendedProductsReferences } from './ExtendedProductsReferences';
import { FeatureModule } from './FeatureModule';
import { GalleryImage } from './GalleryImage';
import { EmiData, TabbyEmiDetails, TamaraEmiDetails } from './InstalmentOffers';
import { any, flag, list, type ModelClass, model, number, one, text, texts, values } from './model';
import { PotentialPromotion } from './PotentialPromotion';
import { ProductUSPMessage } from './ProductUSPMessage';
import { PromotionTimer } from './PromotionTimer';
import { RailProduct } from './RailProduct';
import { ReviewSummary } from './ReviewSummary';
import type { StockModel } from './StockModel';
import type { Variant } from './Variant';

export interface ProductReview {
  id: string;
  headline: string;
  rating: number;
  principalName: string;
  displayDate: string;
  comment?: string;
  reviewUsefulCount?: number;
  reviewTotalCount?: number;
  didFindUseful?: boolean;
  didNotFindUseful?: boolean;
  didRespond?: boolean;
}

class ExtraProductDetails extends model('ExtraProductDetails', {
  dimensions: text(),
}) {}

/** The stock of one warehouse. */
class StockWarehouseDetail extends model('StockWarehouseDetail', { key: text(), value: number(-1) }) {}

/** A bearer token for the store-stock service; it goes into that service's requests and nowhere else. */
class SviAccessToken extends model('SviAccessToken', {
  accessToken: text(),
}) {}

/** A category of the product page; the first one's format shapes the page's pictures. */
class PDPCategories extends model('PDPCategories', { code: text(), imageFormat: text() }) {}

/** A product as the product page, the basket and the lists read it. */
export class ProductDetail extends RailProduct.with('ProductDetail', {
  selectedVariant: one((): ModelClass<ProductDetail> => ProductDetail).orNothing(),
  pdpDataSource: text(),
  isLargeItem: flag().key('conceptDelivery'),
  isClickCollectEligible: flag(),
  returnable: flag().orNothing(),
  description: text(),
  keyBenefits: texts(),
  groupedKeyBenefits: values<Record<string, unknown>>(),
  summary: text(),
  sizeGuideCode: text(),
  manufacturer: text(),
  /** The most pieces that one shopper may take. */
  threshold: number().orNothing(),
  loyaltyPoints: number(),
  numberOfReviews: number(),
  averageRating: number(),
  galleryImages: list(() => GalleryImage),
  emiData: one(() => EmiData),
  tabbyEmiData: one(() => TabbyEmiDetails),
  tamaraEMIData: one(() => TamaraEmiDetails),
  reviewSummary: one(() => ReviewSummary),
  stockWarehouseDetails: list(() => StockWarehouseDetail),
  reviews: values<ProductReview>(),
  extraProductDetails: one(() => ExtraProductDetails),
  featureModule: list(() => FeatureModule),
  potentialPromotions: list(() => PotentialPromotion),
  atpEnable: flag(),
  sviAccessToken: one(() => SviAccessToken),
  distributionGroup: text(),
  atpEndPointURL: text(),
  productURL: text(),
  productUSPMessage: one(() => ProductUSPMessage),
  /** The same article in other sizes. */
  extendedProductsReferences: list(() => ExtendedProductsReferences).or('extendedProductReference'),
  promotionTimer: one(() => PromotionTimer),
  deliveryEstimateData: any<Record<string, unknown> | undefined>(),
  pdpCategories: list(() => PDPCategories),
  bundleCalculation: flag(),
  isPreCheckOutViewRequired: flag(),
  // Set on the products of cart and order lines.
  isInternationalShippable: flag(),
  isProductNonReturnable: flag(),
  productVariantColor: text(),
  productVariantSize: text().or('size'),
  dependentCartItems: values<unknown>(),
}) {
  // The choice of colour and size

  private get selectedEntry(): Variant | undefined {
    return this.variants?.find(({ isSelected }) => isSelected);
  }

  /** Sizes of a colour, or of a product's selected colour. */
  private get sizes(): Variant[] {
    const variants = this.variants ?? [];
    const entries = variants.some(({ size }) => size) ? variants : (this.selectedEntry?.variants ?? []);
    return entries.filter(({ size }) => size);
  }

  private get selectedSizeEntry(): Variant | undefined {
    return this.sizes.find(({ isSelected }) => isSelected);
  }

  get hasSizeVariants(): boolean {
    return this.sizes.length > 0;
  }
  get selectedSize(): string {
    return this.selectedSizeEntry?.size ?? '';
  }
  get sizeCode(): string {
    return this.selectedSizeEntry?.code ?? '';
  }
  get selectedColor(): string {
    return this.selectedEntry?.color || this.color;
  }

  /** Stock of the chosen article, else of the product. */
  get currentStock(): StockModel | undefined {
    return this.selectedSizeEntry?.stock ?? this.selectedEntry?.stock ?? this.stock;
  }
  /** False while the stock is not known. */
  get isOutOfStock(): boolean {
    return this.stock !== undefined && (this.stock.isOutOfStock || this.stock.stockLevel <= 0);
  }

  // Pictures

  get imageUrl(): string {
    return super.imageUrl || this.galleryImages?.[0]?.getPDPImage?.url || '';
  }

  // Seller, links and state

  get isDropShip(): boolean {
    return this.vendor.isDropShip;
  }
  get isConLoc(): boolean {
    return this.vendor.isConLoc;
  }
  get extendedProductCode(): string {
    return this.extendedProductsReferences[0]?.target.code ?? '';
  }
  get extendedProductName(): string {
    return this.extendedProductsReferences[0]?.target.name ?? '';
  }
  /** Price and stock come with the last of the product calls. */
  get isPDPDataFetchComplete(): boolean {
    return this.pdpDataSource === IPDPDataSource.DYNAMIC;
  }
}
