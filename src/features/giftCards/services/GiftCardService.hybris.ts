import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { CartActions } from '@/features/cart/state/CartActions';
import { readModel, readModels } from '@/models/model';
import { dispatch } from '@/store/dispatch';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { Denominations } from '../models/Denominations';
import { GiftCardCart, GiftCardListResponse } from '../models/GiftCardCart';
import { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import type { GiftCardService as Service } from './GiftCardServiceTypes';

const { giftCard: names } = callNames;

interface Call {
  method: 'get' | 'post' | 'patch' | 'delete';
  url: string;
  data?: object;
  expects?: Expected;
}

const sendTo = <Answer>(url: string, { expects, ...call }: Call, apiName: string): Promise<Answer> =>
  CommerceClient.request({ ...call, url, params: { fields: 'FULL' } }, { apiName, expects });

const sendPublic = <Answer>(call: Call, apiName: string): Promise<Answer> =>
  sendTo(CommonService.sitePath(call.url, 'v3'), call, apiName);
const sendAsShopper = async <Answer>(call: Call, apiName: string): Promise<Answer> =>
  sendTo(await CommonService.shopperPath(call.url, 'v3'), call, apiName);

const cardPath = (productCode: string): string => `giftcard/${encodeURIComponent(productCode)}`;
const cartPath = (cartId: string): string => `carts/${encodeURIComponent(cartId)}`;

/** Gift cards at the commerce back end. */
export const GiftCardService: Service = {
  loadGiftCard: async (productCode) =>
    readModel(
      GiftCardProductDetail,
      await sendPublic({ method: 'get', url: cardPath(productCode) }, names.giftCardDetail),
    ),
  async loadDenominations(_, design) {
    const url = `${cardPath(design)}/denominations`;
    const amounts = await sendPublic<object[]>({ method: 'get', url, expects: 'list' }, names.updateGiftCard);
    return readModels(Denominations, amounts);
  },
  createCart: async () =>
    readModel(
      GiftCardCart,
      await sendAsShopper(
        { method: 'get', url: 'initGiftCardCart', expects: ['cartId'] },
        names.initGiftCard,
      ),
    ),
  loadCardList: async (cartId) =>
    readModel(
      GiftCardListResponse,
      await sendAsShopper(
        { method: 'get', url: `${cartPath(cartId)}/giftCardCartDetails` },
        names.giftCardList,
      ),
    ),
  addGiftCard: (cartId, data) =>
    sendAsShopper({ method: 'post', url: `${cartPath(cartId)}/addGiftCard`, data }, names.addGiftCard),
  updateGiftCard: (cartId, entry, data) =>
    sendAsShopper(
      { method: 'patch', url: `${cartPath(cartId)}/giftCardEntries/${entry}`, data },
      names.updateGiftCard,
    ),
  deleteGiftCard: (cartId, entry) =>
    sendAsShopper(
      { method: 'delete', url: `${cartPath(cartId)}/giftCardEntries/${entry}` },
      names.deleteGiftCard,
    ),

  async beginPayment(cartId, { customerName, email, mobileNumber }) {
    dispatch(CartActions.setSeparateCart({ guid: cartId }));
    const address = {
      firstName: customerName,
      email,
      cellphone: PhoneNumberUtils.addIsdCodeTo(mobileNumber),
    };
    await dispatchOrThrow((callback) =>
      CartActions.sendDeliveryAddress({ cartId, guid: cartId, address, callback }),
    );
  },
};
