import { createReducer } from '@reduxjs/toolkit';
import { CommonActions } from '@/store/CommonActions';
import { ProductActions, pageSlot, type StackEntry } from './ProductActions';
import { addSlotCases, emptySlot, type Json } from './slotReducer';

/** The shopper's votes on reviews, by review id. */
export interface ReviewVotes {
  useful: string[];
  notUseful: string[];
}

/** Data of the shown product. Everything is cleared when another one opens. */
const emptyPage = {
  ...emptySlot,
  modularProduct: null as { modularProduct: Json } | null,
};

export const initialProductDetailState = {
  ...emptyPage,
  reviews: { useful: [], notUseful: [] } as ReviewVotes,
  /** Lists of products that were opened from one another, the newest list last. */
  forwardStackOfStacks: { stacks: [] as StackEntry[][] },
};

export type ProductDetailState = typeof initialProductDetailState;

/** Data of a product's page while another product lies over it. */
export type HeldProduct = Pick<
  ProductDetailState,
  'product' | 'selectedVariant' | 'chosenSize' | 'modularProduct'
>;

/** Only the last vote on a review counts. */
const voted = ({ useful, notUseful }: ReviewVotes, id: string, isUseful: boolean): ReviewVotes => {
  const others = (ids: string[]) => ids.filter((other) => other !== id);
  return isUseful
    ? { useful: [...others(useful), id], notUseful: others(notUseful) }
    : { useful: others(useful), notUseful: [...others(notUseful), id] };
};

export const productDetailReducer = createReducer(initialProductDetailState, (builder) => {
  addSlotCases(builder, pageSlot);

  builder
    .addCase(ProductActions.updateKeyBenifits2Success, (state, { payload }) => {
      if (state.product) state.product.groupedKeyBenefits = payload.groupedKeyBenefits;
    })
    .addCase(ProductActions.updateReviewUsefulness, (state, { payload: { id, isUseful } }) => {
      state.reviews = voted(state.reviews, id, isUseful);
    })
    .addCase(ProductActions.getModularLookProductsForPDPSuccess, (state, { payload }) => {
      state.modularProduct = { modularProduct: payload };
    });

  builder
    .addCase(ProductActions.addStack, ({ forwardStackOfStacks }, { payload }) => {
      forwardStackOfStacks.stacks.push([payload]);
    })
    .addCase(ProductActions.addOnForwardStack, (state, { payload }) => {
      const { stacks } = state.forwardStackOfStacks;
      const { code, productData = code, missingItem } = payload;
      if (stacks.length === 0) stacks.push([]);
      const top = stacks[stacks.length - 1];
      for (const entry of [missingItem, productData]) if (entry) top.push(entry);
    })
    .addCase(ProductActions.setForwardStacks, (state, { payload }) => {
      state.forwardStackOfStacks = { stacks: payload };
    })
    .addCase(ProductActions.putBack, (state, { payload }) => Object.assign(state, payload))
    .addCase(CommonActions.resetProductState, (state) => ({ ...state, ...emptyPage }));
});
