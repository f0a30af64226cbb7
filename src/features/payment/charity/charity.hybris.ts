import { ConfigHelper } from '@/config/ConfigHelper';
import { cartCall } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { StoreProviderService } from '@/store/StoreProviderService';
import { CheckoutService, changeTenders } from '../checkout/CheckoutService.hybris';
import type { CharityApi, CharityDonation } from './CharityDonation';

const store = () => StoreProviderService.getStore();

const read = async () =>
  (await BillingRepository.getCharity(
    await cartCall({}, { fields: 'DEFAULT' }),
  )) as unknown as CharityDonation;

const change = (price: number, partnerOf: () => Promise<CharityDonation | undefined>): Promise<void> =>
  changeTenders(undefined, async ({ pathParams: { cartId, guid } }) => {
    const partner = await partnerOf();
    if (!partner) return undefined;
    const data = { partnerPk: partner.pk, price, isSelected: price > 0, cartId: cartId || guid };
    return (await BillingRepository.donate(await cartCall({}, { fields: 'DEFAULT' }, data))).cart;
  });

export const charity: CharityApi | undefined = {
  get: async () => {
    if (!ConfigHelper.isCharityDonationEnabled()) throw new Error('Nobody is collected for');
    return read();
  },
  donate: (partner, price) => change(price, async () => partner),
  withdraw: () =>
    change(0, async () => {
      const given = CheckoutService.read(store().getState())?.cart.donationAmount.value ?? 0;
      return given > 0 ? read() : undefined;
    }),
};
