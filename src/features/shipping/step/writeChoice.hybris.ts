/*
 * Brings the cart's delivery from one choice to another by sending only what differs, in the order
 * collection or home, place, slot, speed. After each answer, done updates the local record of what
 * the cart has, confirms that part through agree and refreshes the cart in the store. Later
 * comparisons use the updated record, so a step that resets something makes a later step send it
 * again. A failure ends the sequence.
 */
import { ApiClientError } from '@/api/ApiClientError';
import { isUnanswered } from '@/api/isUnanswered';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import { CartActions } from '@/features/cart/state/CartActions';
import type { CartIds } from '@/features/cart/state/CartRequests';
import { I18nService } from '@/i18n/I18nService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { NO_PLACE, UNKNOWN, type WriteChoice } from '../choiceKeeper';
import { areaOfAddress } from '../hybris/areaOfAddress';
import { cartAfter, type LocationAnswer } from '../hybris/cartAfter';
import { pickUpPointOf, type Station } from '../hybris/pickUpPointOf';
import { type DeliveryChoice, isCollected, slotIdOf } from '../models/deliveryChoice';

type Fields = Record<string, unknown>;

/** The cart's id for the place; nothing while none is chosen. */
function placeOf({ mode, address, storeCode, pointId }: DeliveryChoice): string | undefined {
  // The area belongs to the id, so address 12 moved from area A to B changes from 12/A to 12/B and
  // is sent again. Without an area code the id is still not empty, so goTo is reached and can
  // refuse the address.
  if (mode === 'home') return address && `${address.id}/${areaOfAddress(address).code}`;
  return mode === 'store' ? storeCode : pointId;
}

interface Context {
  ids: CartIds;
  stationOf: (id: string) => Station | undefined;
}

/** Sends the changed parts of a delivery to the commerce back end, and shows the new amounts. */
export const writeChoice =
  ({ ids, stationOf }: Context): WriteChoice =>
  async (wanted, before, agree) => {
    // Taken before the first request, so that a cart arriving after a change of shopper is not put
    // in the store.
    const hasShopperChanged = rememberShopperNow();
    let had = before;
    const done = async (answer: LocationAnswer, change: Partial<DeliveryChoice>): Promise<void> => {
      // An answer without a status passes. A refused one throws before had or agree is touched.
      if (answer.status && answer.status !== 'SUCCESS') throw new ApiClientError(answer.message ?? '');
      had = { ...had, ...change };
      // Comes before the cart is built, so the accepted part is already reported if that fails.
      agree(change);
      const cart = await cartAfter(answer, await call({}));
      if (!hasShopperChanged()) StoreProviderService.getStore().dispatch(CartActions.deliveryChanged(cart));
    };
    const call = (params: Fields, data?: Fields) => buildCartCall(ids, { fields: 'FULL', ...params }, data);
    const changeMode = async (params: Fields) =>
      DeliveryRepository.changeDeliveryMode(await call({ isClickCollect: isCollected(wanted), ...params }));

    async function goTo(): Promise<LocationAnswer> {
      if (wanted.mode === 'home') {
        const { code: areaCode, rmsStoreCode } = areaOfAddress(wanted.address!);
        // Thrown before the location request, so an address without an area never reaches it.
        if (!areaCode) throw new ApiClientError(I18nService.t('common:validationFulfillmentError'));
        const isStoreAsked = ConfigHelper.isFulfillmentModuleEnabled() || !shopperNow();
        const answer = await DeliveryRepository.saveLocationAndUpdateFFSDetails(
          await call({ areaCode, isFFSArea: isStoreAsked && rmsStoreCode !== '' }),
        );
        // Only missing entries set the flag; an empty list does not.
        return { ...answer, isWithoutStore: answer.entries === undefined };
      }
      const station = wanted.mode === 'point' ? stationOf(wanted.pointId!) : undefined;
      const data = station ? pickUpPointOf(station) : { storeCode: wanted.storeCode };
      return DeliveryRepository.setPickUpPoint(await call({}, data));
    }

    try {
      // The cart's place is recorded as cleared, so the next step sends the wanted one. Same-day
      // is recorded as false, so a wanted true is sent at the end.
      if (isCollected(wanted) !== isCollected(had)) {
        await done(await changeMode({}), { mode: wanted.mode, isSameDay: false, ...NO_PLACE });
      }
      // With no place chosen yet, nothing is sent here and a new mode can be saved on its own.
      if (placeOf(wanted) && placeOf(wanted) !== placeOf(had)) {
        const { mode, address, storeCode, pointId } = wanted;
        await done(await goTo(), { ...NO_PLACE, mode, address, storeCode, pointId });
      }
      const slot = slotIdOf(wanted);
      if (slot !== slotIdOf(had)) await done(await changeMode({ slot }), { slots: wanted.slots });
      const isSameDay = wanted.isSameDay ?? false;
      // An unset value in had differs from false, so STANDARD is then sent explicitly.
      if (isSameDay !== had.isSameDay) {
        await done(await changeMode({ speed: isSameDay ? 'SDD' : 'STANDARD' }), { isSameDay });
      }
    } catch (error) {
      // Without an answer it is open whether the back end took the change, so the agreed state
      // becomes unknown. The error reaches the caller either way.
      if (isUnanswered(error)) agree(UNKNOWN);
      throw error;
    }
  };
