import { createAction } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { ProductDetail } from '@/models/ProductDetail';
import type { ModularProducts } from '../models/ModularProducts';
import type { HeldProduct } from './productDetailReducer';
import { type SlotActions, slotActions } from './slotActions';

const PREFIX = 'Product/';

/** The product page's own slot. */
export const pageSlot: SlotActions = slotActions(PREFIX);

const action = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const answer = <M extends object>(name: string) =>
  createAction(PREFIX + name, (model: M) => ({ payload: ObjectMapper.serialize(model) }));

/** An opened product, by its code, or by its sku where needed. */
export type StackEntry = string | { skuId: string };

interface NextOnStack {
  code?: string;
  productData?: StackEntry;
  /** The product that was shown before the list began. */
  missingItem?: StackEntry;
}

export const ProductActions = {
  getProductDetailData: pageSlot.load,
  getVariantDetails: pageSlot.loadVariant,
  getPricePromotionSuccess: pageSlot.pricesLoaded,
  updateSize: pageSlot.updateSize,

  getGroupedKeyBenefits: action<{ code: string; isEnhancedSimplifiedPDPEnabled?: boolean }>(
    'UPDATE_GROUPED_KEYBENIFITS',
  ),
  updateKeyBenifits2Success: answer<ProductDetail>('UPDATE_GROUPED_KEYBENIFITS_SUCCESS'),
  updateReviewUsefulness: action<{ id: string; isUseful: boolean }>('UPDATE_REVIEW_USEFULNESS'),

  getModularLookProductsForPDP: action<string>('FETCH_MODULAR'),
  getModularLookProductsForPDPSuccess: answer<ModularProducts>('FETCH_MODULAR_SUCCESS'),

  /** Opens a new list of products. */
  addStack: action<StackEntry>('ADD_STACK'),
  addOnForwardStack: action<NextOnStack>('ADD_ON_FORWARD_STACK'),
  /** Sets the lists that remain after a step back. */
  setForwardStacks: action<StackEntry[][]>('SET_FORWARD_STACKS'),

  /** The page of a product is seen again after that of another one, with all that was chosen there. */
  putBack: action<HeldProduct>('PUT_BACK'),
};
