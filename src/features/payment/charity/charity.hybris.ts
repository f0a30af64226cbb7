import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import type { Cart } from '@/features/cart/models/Cart';
import { StoreProviderService } from '@/store/StoreProviderService';
import { CheckoutService, changeTenders } from '../checkout/CheckoutService.hybris';
import type { CharityApi, CharityPartner } from './CharityApi';

const store = () => StoreProviderService.getStore();

const loadPartner = async () =>
  (await BillingRepository.getCharity(
    await buildCartCall({}, { fields: 'DEFAULT' }),
  )) as unknown as CharityPartner;

/** What this phone has donated to a cart that doesn't name its donation. */
let unreportedDonation = { cartId: '', amount: 0 };

const readDonation = ({ code, donationAmount }: Cart): number =>
  donationAmount.value || (unreportedDonation.cartId === code ? unreportedDonation.amount : 0);

const changeDonation = (
  price: number,
  getPartner: () => Promise<CharityPartner | undefined>,
): Promise<void> =>
  changeTenders(undefined, async ({ pathParams: { cartId, guid } }) => {
    const partner = await getPartner();
    if (!partner) return undefined;
    const data = { partnerPk: partner.pk, price, isSelected: price > 0, cartId: cartId || guid };
    const { cart } = await BillingRepository.donate(await buildCartCall({}, { fields: 'DEFAULT' }, data));
    unreportedDonation = { cartId: String(cart.code), amount: cart.donationAmount ? 0 : price };
    return cart;
  });

export const charity: CharityApi | undefined = {
  loadPartner: async () => {
    if (!ConfigHelper.isCharityDonationEnabled()) throw new Error('Nobody is collected for');
    return loadPartner();
  },
  readDonation,
  donate: (partner, price) => changeDonation(price, async () => partner),
  withdraw: () =>
    changeDonation(0, async () => {
      const { cart } = CheckoutService.read(store().getState()) ?? {};
      return cart && readDonation(cart) > 0 ? loadPartner() : undefined;
    }),
};
