import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { StorageService } from '@/storage/StorageService';

export { forgetTokens } from '../broadleaf/blSession';

export const ownSteps: Record<string, () => unknown> = {
  'Clearing the guest’s cart token': () => {
    TokenAccessorService.guestCartToken = undefined;
    return StorageService.setBLCartGuestUserToken('');
  },
  'Clearing the segments': () => StorageService.saveUserSegmentationIds([]),
  'Ending offline receipts': () => StorageService.saveOfflineReceipt(false),
};
