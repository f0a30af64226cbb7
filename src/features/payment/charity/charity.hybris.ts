import { buildCartCall } from '@/features/cart/currentCart';
import { BillingRepository } from '@/features/cart/hybris/BillingRepository';
import { getState } from '@/store/getState';
import { CheckoutService, changeAmountToPay } from '../checkout/CheckoutService.hybris';
import type { CharityApi, CharityPartner } from './CharityApi';

const loadPartner = async () =>
  (await BillingRepository.getCharity(
    await buildCartCall({}, { fields: 'DEFAULT' }),
  )) as unknown as CharityPartner;

const changeDonation = (
  amount: number,
  getPartner: () => Promise<CharityPartner | undefined>,
): Promise<void> =>
  changeAmountToPay(undefined, async ({ pathParams: { cartId, guid } }) => {
    const partner = await getPartner();
    if (!partner) return undefined;
    const data = { partnerPk: partner.pk, price: amount, isSelected: amount > 0, cartId: cartId || guid };
    const { cart } = await BillingRepository.changeDonation(
      await buildCartCall({}, { fields: 'DEFAULT' }, data),
    );
    // The cart may not name its donation.
    return { ...cart, donationAmount: cart.donationAmount ?? { value: amount } };
  });

export const charity: CharityApi | undefined = {
  loadPartner,
  setDonation: (partner, amount) => changeDonation(amount, async () => partner),
  removeDonation: () =>
    changeDonation(0, async () => {
      const { cart } = CheckoutService.read(getState()) ?? {};
      return cart && cart.donationAmount.value > 0 ? loadPartner() : undefined;
    }),
};
