import { isUnanswered } from '@/api/classifyFailure';
import { backEndReason } from '@/api/messageForShopper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { messageOf } from '@/store/request';

/** Texts for the refusals of Hybris, then for those of Broadleaf. */
const TEXTS: Partial<Record<string, TextKey>> = {
  WishListExist: 'discovery:listNameExists',
  WishListNoExists: 'discovery:listNameExists',
  WishListEntryCountexceeds: 'discovery:wishListEntriesCountexceed',
  WishListCountexceeds: 'discovery:wishListCountExceed',
  WishListProductNotFound: 'discovery:wishListProductNotFound',
  LIST_NAME_TAKEN: 'discovery:listNameExists',
  LIST_NOT_FOUND: 'discovery:listNameExists',
  LIST_FULL: 'discovery:wishListEntriesCountexceed',
  TOO_MANY_LISTS: 'discovery:wishListCountExceed',
  ITEM_NOT_FOUND: 'discovery:wishListProductNotFound',
};

/** The text for a failed change of a list. */
export const listErrorText = (error: unknown): string =>
  I18nService.t(
    isUnanswered(error)
      ? 'common:mayHaveWorked'
      : (TEXTS[backEndReason(error) || messageOf(error)] ?? 'common:addOrRemoveFavouritesError'),
  );
