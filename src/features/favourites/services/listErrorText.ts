import { isUnanswered } from '@/api/classifyFailure';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { messageOf } from '@/store/request';

const TEXTS: Record<string, TextKey> = {
  WishListExist: 'discovery:listNameExists',
  WishListNoExists: 'discovery:listNameExists',
  WishListEntryCountexceeds: 'discovery:wishListEntriesCountexceed',
  WishListCountexceeds: 'discovery:wishListCountExceed',
  WishListProductNotFound: 'discovery:wishListProductNotFound',
};

/** The text for a failed change of a list. */
export const listErrorText = (error: unknown): string =>
  I18nService.t(
    isUnanswered(error)
      ? 'common:mayHaveWorked'
      : (TEXTS[messageOf(error)] ?? 'common:addOrRemoveFavouritesError'),
  );
