import { ApiClientError } from '@/api/ApiClientError';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { addressChanges, completeAddress } from '@/features/session/services/addressChanges';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { dispatch } from '@/store/dispatch';
import { rememberShopperNow } from '@/store/shopperNow';
import { bookCalls } from '../services/bookCalls';
import { findInReloadedBook } from './findInReloadedBook';

const { SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS, SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS } = ClickEvents;

async function add(address: Address): Promise<Address> {
  const answer = await bookCalls.add(address);
  const addedAddress = answer.id ? answer : await findInReloadedBook(address);
  if (!addedAddress) throw new ApiClientError('', { statusCode: 0 });
  return completeAddress(addedAddress, address);
}

/** The shopper's addresses. Those in the store are read again after each change. */
export const addressBook = {
  /** Adds an address, or changes the one with its id. */
  async save(address: Address): Promise<Address> {
    const reloadAddresses = () => dispatch(UserActions.fetchUserAddresses(undefined));
    const hasShopperChanged = rememberShopperNow();
    let savedAddress = address;
    try {
      if (address.id) await bookCalls.change(address);
      else savedAddress = await add(address);
    } catch (error) {
      // Another phone may have changed the book.
      if (!hasShopperChanged() && error instanceof ApiClientError && error.details.statusCode)
        reloadAddresses();
      throw error;
    }
    // What follows would concern another shopper.
    if (hasShopperChanged()) throw new Error(I18nService.t('common:genericError'));
    if (address.id) addressChanges.noteChanged(address);
    else addressChanges.noteAdded(savedAddress);
    const name = address.id ? SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS : SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS;
    RecommendationsService.engine.sendRecommendationClickEvent(name);
    reloadAddresses();
    return savedAddress;
  },
  async makeDefault(address: Address): Promise<void> {
    const hasShopperChanged = rememberShopperNow();
    await bookCalls.makeDefault(address);
    if (!hasShopperChanged()) addressChanges.noteDefault(address.id);
  },
  remove: (id: string): Promise<unknown> => addressChanges.noteRemovalAfter(bookCalls.remove(id), id),
};
