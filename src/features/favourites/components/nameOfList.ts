import { I18nService } from '@/i18n/I18nService';
import { isFavourites } from '../models/SavedList';

/** The list that everybody has is stored in English, and read in the shopper's language. */
export const nameOfList = (name: string): string =>
  isFavourites(name) ? I18nService.t('myAccount:myFavourites') : name;
