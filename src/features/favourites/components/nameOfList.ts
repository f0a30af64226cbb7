import { I18nService } from '@/i18n/I18nService';
import { isFavourites } from '../models/SavedList';

/** The favourites list has an English name at the back end and is shown in the shopper's language. */
export const nameOfList = (name: string): string =>
  isFavourites(name) ? I18nService.t('myAccount:myFavourites') : name;
