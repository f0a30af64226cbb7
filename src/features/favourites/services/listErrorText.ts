import { MyListErrorCodes } from '@/api/ApiConstants';
import { isUnanswered } from '@/api/classifyFailure';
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

/** The text for a failed change of a list. */
export const listErrorText = (error: unknown): string =>
  I18nService.t(
    isUnanswered(error)
      ? 'common:mayHaveWorked'
      : (TEXTS[messageOf(error)] ?? 'common:addOrRemoveFavouritesError'),
  );
