import { stillToCome } from '@/utils/stillToCome';

type Fields = Record<string, unknown>;

export const sessionToCome = {
  removeNotificationDevice: stillToCome(
    'notifications',
    'ending the shopper’s messages on this phone, with the shopper’s token',
    async (): Promise<void> => {},
  ),
  convertBLCardToSavedCard: stillToCome(
    'payment',
    'a page of saved payment accounts as the app’s cards',
    ({ content = [] }: { content?: Fields[] }): Fields[] => content,
  ),
};
