import { ApiClientError } from '@/api/ApiClientError';
import { isUnanswered } from '@/api/classifyFailure';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall } from '@/features/cart/currentCart';
import { CartRepository } from '@/features/cart/hybris/CartRepository';
import { type DeliveryAnswer, DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import { CartActions } from '@/features/cart/state/CartActions';
import type { CartIds } from '@/features/cart/state/CartRequests';
import type { FodelStation } from '@/features/storeLocator/models/FodelStation';
import { I18nService } from '@/i18n/I18nService';
import { writeModel } from '@/models/model';
import { dispatch } from '@/store/dispatch';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { buildStationPayload } from '../hybris/buildStationPayload';
import { hasOnlyPostalCode } from '../hybris/hideFormerDay';
import { mergeDatesAndSenders } from '../hybris/mergeDatesAndSenders';
import { type DeliveryChoice, getChosenSlotId, getPlaceKey, isPickupChosen } from '../models/deliveryChoice';
import { NO_PLACE, UNKNOWN_DELIVERY, type WriteChoice } from './createChoiceSync';

type Fields = Record<string, unknown>;

interface Context {
  ids: CartIds;
  stationOf: (id: string) => FodelStation | undefined;
}

/** Sends the changed parts of a delivery to the commerce back end, and shows the new amounts. */
export const createChoiceWriter =
  ({ ids, stationOf }: Context): WriteChoice =>
  async (choice, initialCartChoice, markApplied) => {
    const hasShopperChanged = rememberShopperNow();
    let cartChoice = initialCartChoice;
    const buildCall = (params: Fields, data?: Fields) =>
      buildCartCall(ids, { fields: 'FULL', ...params }, data);
    const applyResponse = async (answer: DeliveryAnswer, change: Partial<DeliveryChoice>): Promise<void> => {
      cartChoice = { ...cartChoice, ...change };
      markApplied(change);
      // The answer may have amounts only.
      const cart = answer.cart?.entries
        ? answer.cart
        : writeModel(await CartRepository.getCart(await buildCall({})));
      if (!hasShopperChanged()) {
        dispatch(CartActions.saveCartDelivery(mergeDatesAndSenders(cart, answer)));
      }
    };
    const changeMode = async (params: Fields) =>
      DeliveryRepository.changeDelivery(
        await buildCall({ isClickCollect: isPickupChosen(choice), ...params }),
      );

    async function sendPlace(): Promise<DeliveryAnswer> {
      if (choice.mode === 'home') {
        const { regionAreaCode: areaCode, rmsStoreCode } = choice.address!;
        if (!areaCode) throw new ApiClientError(I18nService.t('common:validationFulfillmentError'));
        const canShipFromStore = ConfigHelper.isFulfillmentModuleEnabled() || !shopperNow();
        const answer = await DeliveryRepository.setDeliveryArea(
          await buildCall({ areaCode, isFFSArea: canShipFromStore && rmsStoreCode !== '' }),
        );
        return { ...answer, entries: answer.entries ?? [] };
      }
      const { mode, storeCode, pointId } = choice;
      const data = mode === 'store' ? { storeCode } : buildStationPayload(stationOf(pointId!)!);
      return DeliveryRepository.setPickUpPoint(await buildCall({}, data));
    }

    try {
      if (isPickupChosen(choice) !== isPickupChosen(cartChoice)) {
        await applyResponse(await changeMode({}), { mode: choice.mode, isSameDay: false, ...NO_PLACE });
      }
      const placeKey = hasOnlyPostalCode(choice) ? undefined : getPlaceKey(choice);
      if (placeKey && placeKey !== getPlaceKey(cartChoice)) {
        const { mode, address, storeCode, pointId } = choice;
        const answer = await sendPlace();
        // After an empty answer, the cart may lack the place: the next change sends it again.
        const isInCart = answer.deliveryEstimateData || answer.entries?.length;
        const place = isInCart ? { address, storeCode, pointId } : {};
        await applyResponse(answer, { ...NO_PLACE, mode, ...place });
      }
      const slot = getChosenSlotId(choice);
      if (slot !== getChosenSlotId(cartChoice))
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
