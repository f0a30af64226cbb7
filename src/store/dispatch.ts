import type { UnknownAction } from '@reduxjs/toolkit';
import { StoreProviderService } from './StoreProviderService';

/** For code outside screens. */
export const dispatch = (action: UnknownAction) => StoreProviderService.getStore().dispatch(action);
