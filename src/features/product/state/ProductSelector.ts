import { createSelector } from '@reduxjs/toolkit';
import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { JSONUtils } from '@/utils/JSONUtils';
import { ModularProducts } from '../models/ModularProducts';
import { type HeldProduct, initialProductDetailState, type ProductDetailState } from './productDetailReducer';
import { type Json, withChosenSize } from './slotReducer';

interface State {
  product?: ProductDetailState;
}

const sliceOf = ({ product = initialProductDetailState }: State): ProductDetailState => product;

const from =
  <Value>(read: (slice: ProductDetailState) => Value) =>
  (state: State): Value =>
    read(sliceOf(state));

/** Made from a copy, so that changes don't reach the store. */
export const readFrom =
  <M extends object>(type: ModelClass<M>) =>
  (json: Json | null | undefined): M | null =>
    json ? ObjectMapper.deserialize(type, JSONUtils.mergeDeep(json)) : null;

const product = from((slice) => slice.product);
const colour = from((slice) => slice.selectedVariant);
const chosenSize = from((slice) => slice.chosenSize);
const selectedVariant = createSelector(colour, chosenSize, withChosenSize);
const modularProduct = from((slice) => slice.modularProduct);
const modular = (state: State) => modularProduct(state)?.modularProduct;

/** A model of the reader's own. */
const getProductData = (state: State) => readFrom(ProductDetail)(product(state));
const getProductLoading = from(({ loaders }) => loaders.product ?? false);
const getProductError = from(({ error }) => error.product ?? '');

/** The product page's product and choice. Selectors named "reselect" return the same object while nothing changes. */
export const ProductSelector = {
  getProductData,
  getProductDataReselect: createSelector(product, readFrom(ProductDetail)),
  getSelectedVariant: (state: State) => readFrom(ProductDetail)(selectedVariant(state)),
  getSelectedVariantReselect: createSelector(selectedVariant, readFrom(ProductDetail)),
  currentVariantCode: (state: State) => (selectedVariant(state)?.code as string | undefined) ?? null,
  getModularDataReselect: createSelector(modular, readFrom(ModularProducts)),
  getReviews: from(({ reviews }) => reviews),
  getProductLoading,
  getVariantLoading: from(({ loaders }) => loaders.selectedVariant ?? false),
  getProductError,
  /** Content that the page restores when it is shown again. */
  getHeld: createSelector(
    product,
    colour,
    chosenSize,
    modularProduct,
    (product, selectedVariant, chosenSize, modularProduct): HeldProduct => ({
      product,
      selectedVariant,
      chosenSize,
      modularProduct,
    }),
  ),
  /** The codes that the page waits for. */
  getAsked: from(({ asked }) => asked),
  getForwardStack: from(({ forwardStackOfStacks }) => forwardStackOfStacks.stacks),
};
