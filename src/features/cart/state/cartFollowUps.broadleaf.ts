import type { UnknownAction } from '@reduxjs/toolkit';
import type { Cart } from '../models/Cart.broadleaf';
import type { AddToCart } from './CartRequests';

/** Each answer is the whole cart; whoever shows it asks for more. */
export const afterRead = (_cart: Cart): UnknownAction[] => [];
export const afterAdd = (_added: AddToCart): UnknownAction[] => [];
