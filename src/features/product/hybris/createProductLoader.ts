import { apiErrorMessage } from '@/api/apiErrorMessage';
import { copyWith, writeModel } from '@/models/model';
import type { ProductDetail } from '@/models/ProductDetail';
import { PromotionTimer } from '@/models/PromotionTimer';
import { piecesLeft } from '@/models/StockModel';
import type { Variant } from '@/models/Variant';
import { messageOf } from '@/store/request';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { observable } from '@/utils/observable';
import type { PricePromotion } from '../models/PricePromotion';
import { ProductDetailService } from '../services/ProductDetailService';
import { applyChosenSize, type ChosenSize, withPrices } from './chosenSize';
import { fetchProduct } from './fetchProduct';
import { fetchLiveStock } from './liveStock';
import { mergeStock } from './mergeStock';
import { readProduct } from './productParts';

interface LoadedProduct {
  product?: ProductDetail;
  /** The shown colour, at the price of the chosen size. */
  variant?: ProductDetail;
  isLoading: boolean;
  isVariantLoading: boolean;
  /** Why the product failed to load. */
  error: string;
}

/** When the first size is sold out, only the colour's own request tells whether another is in stock. */
const isFirstSoldOut = ({ variants }: ProductDetail): boolean =>
  variants.length > 1 && piecesLeft(variants[0].stock) === 0;

/** Where each size comes in several lengths, the shopper chooses among all pairs: "32 / L30". */
const listArticles = (sizes: readonly Variant[]): Variant[] =>
  sizes.flatMap((size) =>
    size.size && !size.color && size.variants.length > 0
      ? listArticles(size.variants).map((length) =>
          copyWith(length, { size: `${size.size} / ${length.size}` }),
        )
      : size,
  );

/** The answer about one colour may leave out what all colours have in common. */
function addSharedFacts(colour: ProductDetail, product = colour): ProductDetail {
  const { brand, concept, vendor, categories, breadcrumb, baseProduct, baseProductPK, isLargeItem } = product;
  const facts = { brand, concept, vendor, categories, breadcrumb, baseProduct, baseProductPK, isLargeItem };
  return copyWith(colour, { ...facts, name: colour.name || product.name });
}

/**
 * Loads a product, its colours and their stock for one page or sheet, and keeps the choice of colour and size. Loaders
 * with a common `ignoreEarlier` stop each other: only the last request of all of them counts.
 */
export function createProductLoader(code: string, ignoreEarlier = lateResponseGuard()) {
  const { get, set, subscribe } = observable<LoadedProduct>({
    isLoading: true,
    isVariantLoading: false,
    error: '',
  });
  /** The shown colour, from its latest answer. */
  let colour: ProductDetail | undefined;
  /** Kept when a new answer arrives. */
  let chosenSize: ChosenSize = { code: '' };
  /** The colour that was asked for after the product. */
  let requestedColour = '';
  let isLatest = () => false;

  const change = (changes: Partial<LoadedProduct>) => set({ ...get(), ...changes });

  function showColour(shownColour: ProductDetail, changes: Partial<LoadedProduct> = {}): void {
    colour = copyWith(shownColour, { variants: listArticles(shownColour.variants) });
    change({ ...changes, variant: applyChosenSize(colour, chosenSize) });
  }

  /** A product's answer only describes its first colour, so another one that is shown stays. */
  function showProduct(product: ProductDetail): void {
    const { selectedVariant: opening = product } = product;
    const otherColour = colour?.productCode === opening.productCode ? undefined : colour;
    const isPreview = otherColour?.pdpDataSource === IPDPDataSource.STATIC;
    showColour(otherColour && !isPreview ? otherColour : opening, { product, isLoading: false });
  }

  /** Loads the current stock of an article and its variants, where the back end names a service for it. */
  async function loadStock(article: ProductDetail): Promise<void> {
    if (!article.atpEnable || !article.sviAccessToken.accessToken) return;
    try {
      const levels = await fetchLiveStock(article);
      const { product } = get();
      if (!product || !colour) return;
      const [productJson, colourJson] = [product, colour].map(writeModel);
      mergeStock(productJson, colourJson, levels);
      showColour(readProduct(colourJson), { product: readProduct(productJson) });
    } catch (error) {
      Logger.warn('Loading the live stock failed', messageOf(error));
    }
  }

  /** Without an answer, the colour has no offers. */
  function showPrices(prices?: PricePromotion): void {
    if (!colour) return;
    const withoutOffers = { potentialPromotions: [], promotionTimer: new PromotionTimer() };
    showColour(prices ? withPrices(colour, prices) : copyWith(colour, withoutOffers));
  }

  return {
    get,
    subscribe,
    /** False once another loader has been used. */
    isLatest: () => isLatest(),

    /** Resolves with the product if it is still wanted, else with nothing. */
    async load(hasGroupedBenefits = false): Promise<ProductDetail | undefined> {
      const isCurrent = ignoreEarlier();
      isLatest = isCurrent;
      // The answer to a pending colour request no longer counts.
      ignoreEarlier('colour');
      requestedColour = '';
      change({ isLoading: !get().product, isVariantLoading: false, error: '' });
      try {
        if (!code) throw new Error(apiErrorMessage());
        const product = await fetchProduct(code, {
          hasGroupedBenefits,
          onPreview(preview) {
            if (isCurrent() && !get().product) showProduct(preview);
          },
        });
        if (!isCurrent()) return undefined;
        showProduct(product);
        loadStock(product);
        return product;
      } catch (error) {
        Logger.warn('Loading the product failed', messageOf(error));
        if (isCurrent()) change({ isLoading: false, error: messageOf(error) });
        return undefined;
      }
    },

    /** True when the shown colour must still be loaded, because the product's answer was about another one. */
    isColourMissing(): boolean {
      const { product, isVariantLoading } = get();
      if (!product || !colour || isVariantLoading || requestedColour === colour.code) return false;
      return colour.code !== product.selectedVariant?.code || isFirstSoldOut(product);
    },

    /** Loads another colour with its sizes. "outdated": something else was asked for meanwhile. */
    async loadColour(colourCode: string): Promise<'loaded' | 'failed' | 'outdated'> {
      const isCurrent = ignoreEarlier('colour');
      requestedColour = colourCode;
      change({ isVariantLoading: true });
      try {
        const loadedColour = await ProductDetailService.getVariantDetails(colourCode);
        if (!isCurrent()) return 'outdated';
        // Offers come with the prices. Until then the previous colour's offers stay on the page.
        const { potentialPromotions, promotionTimer } = colour ?? loadedColour;
        const wholeColour = addSharedFacts(loadedColour, get().product);
        showColour(copyWith(wholeColour, { potentialPromotions, promotionTimer }), {
          isVariantLoading: false,
        });
        const prices = await ProductDetailService.getPricePromotionData(colourCode).catch(() => undefined);
        if (!isCurrent()) return 'outdated';
        showPrices(prices);
        loadStock(loadedColour);
        return 'loaded';
      } catch (error) {
        Logger.warn('Loading the colour failed', messageOf(error));
        if (!isCurrent()) return 'outdated';
        change({ isVariantLoading: false });
        return 'failed';
      }
    },

    showPrices,
    /** Chooses a size, at its own price if it has one. */
    chooseSize(sizeCode: string, prices?: PricePromotion): void {
      chosenSize = { code: sizeCode, prices };
      if (colour) showColour(colour);
    },
  };
}

export type ProductLoader = ReturnType<typeof createProductLoader>;
