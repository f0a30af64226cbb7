import { buildCartCall } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { getState } from '@/store/getState';
import { CheckoutService, changeAmountToPay } from '../checkout/CheckoutService.hybris';
import type { CharityApi, CharityPartner } from './CharityApi';

/** What was last sent. The cart may not show it, as after a lost answer. */
let sentDonation = 0;

export const charity: CharityApi | undefined = {
  loadPartner: async () =>
    (await BillingRepository.getCharity(
      await buildCartCall({}, { fields: 'DEFAULT' }),
    )) as unknown as CharityPartner,
  setDonation: ({ pk: partnerPk }, price) =>
    changeAmountToPay(undefined, async ({ pathParams: { cartId, guid } }) => {
      const donation = CheckoutService.read(getState())?.cart.donationAmount.value ?? 0;
      if (price === 0 && donation === 0 && sentDonation === 0) return undefined;
      sentDonation = price;
      const data = { partnerPk, price, isSelected: price > 0, cartId: cartId || guid };
      const { cart } = await BillingRepository.changeDonation(
        await buildCartCall({}, { fields: 'DEFAULT' }, data),
      );
      // The cart may not name its donation.
      return { ...cart, donationAmount: cart.donationAmount ?? { value: price } };
    }),
};
