import { stillToCome } from '@/utils/stillToCome';

export const listingToCome = {
  offerNotifications: stillToCome(
    'notifications',
    'asking a shopper who has looked around for a while whether the app may send notifications',
    async (): Promise<void> => {},
  ),
};
