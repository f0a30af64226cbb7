import { combineReducers } from '@reduxjs/toolkit';
import { networkReducer } from '@/api/networkState';
import { areaSelectionReducer } from '@/features/address/state/areaSelectionReducer';
import { cartReducer } from '@/features/cart/state/cartReducer';
import { orderChoicesReducer } from '@/features/cart/state/orderChoices';
import { conceptReducer } from '@/features/concept/state/conceptReducer';
import { homeReducer } from '@/features/content/state/homeReducer';
import { recommendationReducer } from '@/features/experiments/state/recommendationReducer';
import { favouriteReducer } from '@/features/favourites/state/favouriteReducer';
import { giftCardReducer } from '@/features/giftCards/state/giftCardReducer';
import { notificationReducer } from '@/features/inbox/state/notificationReducer';
import { loyaltyReducer } from '@/features/loyalty/state/loyaltyReducer';
import { orderReducer } from '@/features/orders/state/orderReducer';
import { ovantiPayReducer } from '@/features/ovantiPay/state/ovantiPayReducer';
import { productReducer } from '@/features/product/state/productReducer';
import { searchReducer } from '@/features/search/state/searchReducer';
import { userReducer } from '@/features/session/state/userReducer';
import { acceptedChangesReducer } from '@/store/acceptedChanges';
import { visitReducer } from '@/store/visitNumber';

export const rootReducer = combineReducers({
  acceptedChanges: acceptedChangesReducer,
  areaSelection: areaSelectionReducer,
  cart: cartReducer,
  concept: conceptReducer,
  favourite: favouriteReducer,
  giftCard: giftCardReducer,
  home: homeReducer,
  loyalty: loyaltyReducer,
  network: networkReducer,
  notification: notificationReducer,
  order: orderReducer,
  orderChoices: orderChoicesReducer,
  product: productReducer,
  recommendations: recommendationReducer,
  search: searchReducer,
  user: userReducer,
  visit: visitReducer,
  ovantiPay: ovantiPayReducer,
});
