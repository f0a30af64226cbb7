import { createAction } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { ProductDetail } from '@/models/ProductDetail';
import type { ModularProducts } from '../models/ModularProducts';
import type { SavedProduct } from './pageProductReducer';
import { slotActions } from './slotActions';

const PREFIX = 'PageProduct/';

const action = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const answer = <M extends object>(name: string) =>
  createAction(PREFIX + name, (model: M) => ({ payload: ObjectMapper.serialize(model) }));

/** Actions of the product page's slot in the store. */
export const PageProductActions = {
  ...slotActions(PREFIX),

  keyBenefitsLoaded: answer<ProductDetail>('FETCH_KEY_BENEFITS_SUCCESS'),

  /** Loads the pieces of the product's look. */
  loadLook: action<string>('FETCH_LOOK'),
  lookLoaded: answer<ModularProducts>('FETCH_LOOK_SUCCESS'),

  /** Restores a product and its choice when the shopper returns to its page from another product. */
  restoreProduct: action<SavedProduct>('PUT_BACK'),
};
