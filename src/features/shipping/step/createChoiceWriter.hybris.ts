import { ApiClientError } from '@/api/ApiClientError';
import { isUnanswered } from '@/api/isUnanswered';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import { CartActions } from '@/features/cart/state/CartActions';
import type { CartIds } from '@/features/cart/state/CartRequests';
import { I18nService } from '@/i18n/I18nService';
import { dispatch } from '@/store/dispatch';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { NO_PLACE, UNKNOWN_DELIVERY, type WriteChoice } from '../createChoiceKeeper';
import { areaOfAddress } from '../hybris/areaOfAddress';
import { pickUpPointOf, type Station } from '../hybris/pickUpPointOf';
import { type LocationAnswer, readChangedCart } from '../hybris/readChangedCart';
import { type DeliveryChoice, isCollected, slotIdOf } from '../models/deliveryChoice';

type Fields = Record<string, unknown>;

/** The cart's id for the place; nothing while none is chosen. */
function placeOf({ mode, address, storeCode, pointId }: DeliveryChoice): string | undefined {
  if (mode === 'home') return address && `${address.id}/${areaOfAddress(address).code}`;
  return mode === 'store' ? storeCode : pointId;
}

interface Context {
  ids: CartIds;
  stationOf: (id: string) => Station | undefined;
}

/** Sends the changed parts of a delivery to the commerce back end, and shows the new amounts. */
export const createChoiceWriter =
  ({ ids, stationOf }: Context): WriteChoice =>
  async (choice, initialCartChoice, markApplied) => {
    const hasShopperChanged = rememberShopperNow();
    let cartChoice = initialCartChoice;
    const applyResponse = async (answer: LocationAnswer, change: Partial<DeliveryChoice>): Promise<void> => {
      if (answer.status && answer.status !== 'SUCCESS') throw new ApiClientError(answer.message ?? '');
      cartChoice = { ...cartChoice, ...change };
      markApplied(change);
      const cart = await readChangedCart(answer, await call({}));
      if (!hasShopperChanged()) dispatch(CartActions.saveCartDelivery(cart));
    };
    const call = (params: Fields, data?: Fields) => buildCartCall(ids, { fields: 'FULL', ...params }, data);
    const changeMode = async (params: Fields) =>
      DeliveryRepository.changeDelivery(await call({ isClickCollect: isCollected(choice), ...params }));

    async function sendPlace(): Promise<LocationAnswer> {
      if (choice.mode === 'home') {
        const { code: areaCode, rmsStoreCode } = areaOfAddress(choice.address!);
        if (!areaCode) throw new ApiClientError(I18nService.t('common:validationFulfillmentError'));
        const isStoreAsked = ConfigHelper.isFulfillmentModuleEnabled() || !shopperNow();
        const answer = await DeliveryRepository.setDeliveryArea(
          await call({ areaCode, isFFSArea: isStoreAsked && rmsStoreCode !== '' }),
        );
        return { ...answer, isWithoutStore: answer.entries === undefined };
      }
      const station = choice.mode === 'point' ? stationOf(choice.pointId!) : undefined;
      const data = station ? pickUpPointOf(station) : { storeCode: choice.storeCode };
      return DeliveryRepository.setPickUpPoint(await call({}, data));
    }

    try {
      if (isCollected(choice) !== isCollected(cartChoice)) {
        await applyResponse(await changeMode({}), { mode: choice.mode, isSameDay: false, ...NO_PLACE });
      }
      if (placeOf(choice) && placeOf(choice) !== placeOf(cartChoice)) {
        const { mode, address, storeCode, pointId } = choice;
        await applyResponse(await sendPlace(), { ...NO_PLACE, mode, address, storeCode, pointId });
      }
      const slot = slotIdOf(choice);
      if (slot !== slotIdOf(cartChoice))
        await applyResponse(await changeMode({ slot }), { slots: choice.slots });
      const isSameDay = choice.isSameDay ?? false;
      if (isSameDay !== cartChoice.isSameDay) {
        await applyResponse(await changeMode({ speed: isSameDay ? 'SDD' : 'STANDARD' }), { isSameDay });
      }
    } catch (error) {
      if (isUnanswered(error)) markApplied(UNKNOWN_DELIVERY);
      throw error;
    }
  };
