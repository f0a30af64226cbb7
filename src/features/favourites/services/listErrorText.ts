import { MyListErrorCodes } from '@/api/ApiConstants';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { messageOf } from '@/store/request';

const TEXTS: Record<string, TextKey> = {
  [MyListErrorCodes.WishListExist]: 'discovery:listNameExists',
  [MyListErrorCodes.WishListNoExists]: 'discovery:listNameExists',
  [MyListErrorCodes.WishListEntryCountexceeds]: 'discovery:wishListEntriesCountexceed',
  [MyListErrorCodes.WishListCountexceeds]: 'discovery:wishListCountExceed',
  [MyListErrorCodes.WishListProductNotFound]: 'discovery:wishListProductNotFound',
};

/** What a shopper reads when a list has stayed as it was. */
export const listErrorText = (error: unknown): string =>
  I18nService.t(TEXTS[messageOf(error)] ?? 'common:addOrRemoveFavouritesError');
