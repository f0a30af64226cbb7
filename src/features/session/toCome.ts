import { stillToCome } from '@/utils/stillToCome';

export const sessionToCome = {
  removeNotificationDevice: stillToCome(
    'notifications',
    'ending the shopper’s messages on this phone, with the shopper’s token',
    async (): Promise<void> => {},
  ),
};
