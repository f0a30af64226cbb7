import type { UnknownAction } from '@reduxjs/toolkit';
import type { Cart } from '../models/Cart.broadleaf';

/** Each answer is the whole cart; whoever shows it asks for more. */
export const afterRead = (_cart: Cart): UnknownAction[] => [];
