import type { UnknownAction } from '@reduxjs/toolkit';
import type { Cart } from '../models/Cart.broadleaf';

/** Broadleaf always answers with the whole cart, so nothing follows. */
export const createFollowUpRequests = (_cart: Cart): UnknownAction[] => [];
