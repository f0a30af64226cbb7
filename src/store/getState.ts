import type { RootState } from '@/app/store/createStore';
import { StoreProviderService } from './StoreProviderService';

/** For code outside screens. */
export const getState = (): RootState => StoreProviderService.getStore().getState();
